import { defineForm, field } from '@/flow'

/** Keeps a customer who would otherwise be given up. */
export default defineForm('uf_cusretaining', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad0a03d67a14b013d67fd6f230532', '客户保留申请')
