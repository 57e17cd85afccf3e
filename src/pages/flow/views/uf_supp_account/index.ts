import { defineForm, field } from '@/flow'

/** Asks for an account with which a supplier signs in. */
export default defineForm('uf_supp_account', {})
  .outline({ suppname: field.text('供应商名称'), contact: field.text('联系人'), phone: field.text('联系电话') })
  .workflow('8a8ad0a03a9be419013aab4480d82305', '供应商账号申请')
