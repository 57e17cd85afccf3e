import { defineForm, field } from '@/flow'

/** Asks to develop a new supplier. */
export default defineForm('uf_supp_develop', {})
  .outline({ suppname: field.text('供应商名称'), material: field.text('供应物料') })
  .workflow('8a8ad0a03a9be419013aaa9592ec1e24', '供应商开发申请', {
    '8a8ad0a03a9be419013aaa756aee1b98': {},
    '8a8ad0a03a9be419013aaaabc6d21e62': {},
    '8a8ad0a03a9be419013aaaad80791e7c': {},
    '8a8ad0a03a9be419013aaab3ca081f1e': {},
    '8a8ad0a03a9be419013aab044fbd1f88': {},
  })
