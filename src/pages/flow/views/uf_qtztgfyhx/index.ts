import { defineForm, field } from '@/flow'

/** Writes off what a promotion of the home-renovation service cost. */
export default defineForm('uf_qtztgfyhx', {})
  .outline({ custname: field.customer('客户名称'), hxamount: field.money('核销金额') })
  .workflow('8a8acee272701a37017270ce6ad707e8', '家装服务推广费用核销')
