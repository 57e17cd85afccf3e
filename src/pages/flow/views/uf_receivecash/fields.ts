import { assumed, beside, defineForm, field, type PageOf } from '@/flow'
import { billOfExchange, billsReceived, receiptLine } from '../shared/receiptLines'
import type * as lookups from './lookups.server'

const voucher = (label: string) =>
  field.table(label, assumed({ summary: field.text('摘要'), subject: field.text('科目'), amount: field.money('金额') }))

export const receipt = defineForm('uf_receivecash', {
  paytype: field.select('付款方式', beside(billOfExchange)),
  isresearch: field.select('是否查询'),
  issj: field.select('是否开具收据'),
  relateflow: field.record('相关收款单据'),
  accoffsetflowno: field.text('抵账单号'),
  accoffsetamount: field.money('抵账金额'),
  accoffsetcust: field.record('抵账客户'),
  accoffsetcustdept: field.department('抵账客户部门'),
  uf_receivecash1: field.table('收款明细', receiptLine),
  uf_bankdraft: billsReceived,
  uf_receive_toucher2: voucher('收款凭证（借方）'),
  uf_receive_toucher3: voucher('收款凭证（贷方）'),
  uf_receive_toucher4: voucher('汇票凭证'),
  uf_receive_voucher1: voucher('抵账凭证'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof receipt>

export const offsetFields = ['accoffsetflowno', 'accoffsetamount', 'accoffsetcust', 'accoffsetcustdept'] as const
export const receiptVouchers = ['uf_receive_toucher2', 'uf_receive_toucher3', 'uf_receive_toucher4'] as const
