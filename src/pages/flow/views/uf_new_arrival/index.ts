import { defineForm } from '@/flow'

/** By its table's name, a new arrival; its purpose is not recorded. */
export default defineForm('uf_new_arrival', {}).outline().workflow('8a8acee27aed3c23017af00b381a61a2', '新品上市申请', {
  '8a8acee27aed3c23017af00db7f3638c': {},
  '8a8acee27af68bad017b00eff1bf5edc': {},
  '8a8acee27af68bad017b00f491865f66': {},
  '8a8acee27af68bad017b00f4fdb05fa4': {},
  '8a8acee27af68bad017b00f5602a5fe2': {},
  '8a8acee27af68bad017b00f633dc602f': {},
  '8a8acee27af68bad017b00f82d956161': {},
  '8a8acee27b3d735b017b3e24f8963aa6': {},
  '8a8acee27b801407017b802790a901e6': {},
  '8a8acee2831fd3ab0183202723161598': {},
  '8a8acee2831fd3ab0183202962cc16f5': {},
  '8a8acee28321200b018321aa2b021bdd': {},
  '8a8acee28336354201833a1ccc012c76': {},
})
