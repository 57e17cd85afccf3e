import { askAnew, defineForm, field, isYes, neededOnceReturned, type PageOf, showWhen, sum } from '@/flow'
import { billOfExchange, billsReceived } from '../shared/receiptLines'
import type * as lookups from './lookups.server'

const receipt = defineForm('uf_receipts', {
  paytype: field.select('付款方式'),
  serialids: field.records('收款流水号'),
  btskje: field.money('收款金额'),
  btsfkxx: field.longText('收付款信息'),
  sfqtxm: field.yesNo('是否其他项目', 'staff'),
  glzsht: field.text('关联合同'),
  qtklclk: field.text('款项说明'),
  relathp: field.records('相关汇票'),
  uf_receipts_hp: billsReceived,
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof receipt>

const parties = [
  ['收款单位：', 'acc_name'],
  ['收款银行：', 'bank_name'],
  ['付款单位：', 'opp_acc_name'],
] as const

const told = ['btskje', 'btsfkxx'] as const

/** What the bank's records say of the chosen collections. */
async function watchSerialids(page: Page) {
  const { formData, find, fill, clear } = page
  const serials = formData.serialids.split(/[,;|，；、\s]+/).filter(Boolean)
  const asked = serials.length ? neededOnceReturned(page, find.collections(serials)) : Promise.resolve(undefined)
  const found = await askAnew(page, told, asked, formData)
  if (!found) return
  if (!found.length) return clear(told)
  fill({
    btskje: sum(found, 'amt'),
    btsfkxx: parties.map(([heading, column]) => heading + found.map(row => `${row[column]},`).join('')).join(''),
  })
}

const watchSfqtxm = showWhen('sfqtxm', isYes, ['glzsht', 'qtklclk'])

/** Registers money that the bank has collected. */
export default receipt.workflow('8a8acee272b57a330172bad7e2fd7d51', '收款登记', {
  '*': { doAfterGetData: showWhen('paytype', billOfExchange, ['relathp', 'uf_receipts_hp']) },
  '8a8acee2746c7e0901746cd71b701a5e': {
    hide: ['sfqtxm', 'glzsht', 'qtklclk'],
    edit: ['serialids'],
    doAfterGetData: watchSerialids,
    watchers: { serialids: watchSerialids },
  },
  'project-entry': { task: '填写关联合同或款项说明', edit: ['sfqtxm', 'glzsht!', 'qtklclk!'], watchers: { sfqtxm: watchSfqtxm } },
  'project-review': { task: '审核关联合同或款项说明', doAfterGetData: watchSfqtxm },
})
