import { defineForm } from '@/flow'

/** By its table's name, an industrial matter; its purpose is not recorded. */
export default defineForm('uf_industrial', {}).outline().workflow('8a8acee2762492cf01762640ef302b55', '工业事项申请', {
  '8a8acee27621689501762184e1370ff5': {},
  '8a8acee27621689501762185a91b10f0': {},
  '8a8acee27621689501762185f6de110d': {},
  '8a8acee27621689501762186367e112a': {},
  '8a8acee27982a8fe017983b5195c2592': {},
  '8a8acee27b29e45d017b29ec611d02a1': {},
})
