import { defineForm, field, given } from '@/flow'
import { dealerName } from '../shared/creditSales'

const state = (label: string) => field.select(label, '5c78e08423194a4801232c1e14a00253')

/** Tells the bank that a dealer's new customer record continues his old one. */
export default defineForm('uf_pfcustrelate', {
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  flow: field.request('相关流程'),
  quyu: field.person('区域经理'),
  oldcust: field.record('老客户', '8a8ad0944089b2250140a07d46e95ad9'),
  oldcustid: field.text('老客户编号'),
  oldcustlimit: field.text('老客户年限'),
  oldcuststate: state('老客户状态'),
  newcust: dealerName('新客户'),
  newcustid: field.text('新客户编号'),
  newcustlimit: field.text('新客户年限'),
  newcuststate: state('新客户状态'),
}).workflow('8a8ad0b363ce31cf01641b0462b34d0a', 'vu新老客户关联流程', {
  '8a8ad0b363ce31cf01641b1926d65927': { hide: ['quyu'] },
  '8a8ad0b36420af6201643acdbfeb2ab2': { hide: ['quyu'], edit: ['flow!'], submitBefore: given('flow', '相关流程不能为空！请确认之后提交') },
  '8a8ad0b36420af620164213195f245f2': {},
})
