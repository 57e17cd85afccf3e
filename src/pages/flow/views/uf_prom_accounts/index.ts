import { defineForm, field } from '@/flow'

/** Settles the accounts of a promotion. */
export default defineForm('uf_prom_accounts', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('结算金额') })
  .workflow('8a8acee27562ebdb0175684e774b5e7b', '促销结算')
