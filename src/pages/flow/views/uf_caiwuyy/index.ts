import { defineForm } from '@/flow'
import { sealEssentials } from '../shared/sealUse'

/** Asks for a seal on papers of the finance department. */
export default defineForm('uf_caiwuyy', {}).outline(sealEssentials).workflow('8a8ad02050875ec301508d4e43754885', '财务用印申请流程', {
  '8a8acee26ecec0ac016ed00264460f79': {},
  '8a8acee26ef494bc016ef818e366644f': {},
  '8a8acee27075e07c01707a100f562e99': {},
  '8a8acee27075e07c01707a10f2da2eab': {},
  '8a8acee271294e6d01712b7762932823': {},
  '8a8ad02050875ec301508d46270b4788': {},
  '8a8ad02050875ec301508d46271a4795': {},
})
