import { defineForm, field } from '@/flow'

/** Applies for a promotion of the home-renovation service. */
export default defineForm('uf_qtztgsq', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('申请金额') })
  .workflow('8a8acee277cf34860177cf73c9b346ee', '家装服务推广申请')
