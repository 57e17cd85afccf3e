import { askAnew, assumed, choose, defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

export const notListed = '8a8acee272c227a30172c2d3c0d60993'

const fee = defineForm('uf_dxhdfee', {
  ...assumed({ custname: field.text('客户名称') }),
  custno: field.text('客户编码'),
  custtype: field.select('客户类型'),
  flname: field.record('返利科目'),
})
  .outline({ amount: field.money('活动费用') })
  .asks<typeof lookups>()
type Page = PageOf<typeof fee>

const nameSubject = async ({ formData, find, fill }: Page) => fill(await onAnyFailure(find.rebateSubject(formData.flname), []))

/** The type follows the list of VIP customers as it stands today; without the list there is none. */
async function watchCustno(page: Page) {
  const { formData, find } = page
  const found = await askAnew(page, 'custtype', onAnyFailure(find.vipType(formData.custno), undefined), formData)
  if (found) await choose(page, 'custtype', found[0] ? found[0].custtype || '0' : notListed)
}

const typed = { edit: ['custno'], doAfterGetData: [nameSubject, watchCustno], watchers: { custno: watchCustno } } as const

/** A customer's activity fee under a rebate subject, with the kind of VIP that he is. */
export default fee.workflow('8a8acee2727fd5ce01728032ebd204fe', 'VIP客户活动费用申请', {
  any: { doAfterGetData: nameSubject },
  application: { ...typed, task: '申请时填写客户编码' },
  approval: { ...typed, task: '审批时填写客户编码' },
})
