import { assumed, decisive, defineForm, field, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const change = defineForm('uf_cust_servant_change', {
  ...assumed({ custname: field.customer('客户名称') }),
  ...decisive({ oldservant: field.person('原服务人员'), newservant: field.person('新服务人员') }),
  // That the table belongs to this form is not confirmed: only its name says so.
  ...assumed({ uf_cust_change_item: field.table('客户变更明细', { linkarrears: field.request('关联欠款客户交接') }) }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof change>

async function checkArrears({ rows, find, refuseIf }: Page) {
  const linked = rows('uf_cust_change_item').flatMap(({ linkarrears }) => linkarrears || [])
  if (!linked.length) return
  const unfinished = await onRefusalOnly(find.unfinishedArrears(linked), [])
  refuseIf(unfinished.length > 0, '请督促原区域经理完成欠款客户交接流程后,再提交本流程!')
}

/** Changes who serves a customer, once his arrears are handed over. */
export default change.workflow('8a8ad094473d732b01474241b5050939', '客户服务人员变更', {
  any: {},
  'arrears-first': { task: '提交前核对欠款是否已交接', submitBefore: checkArrears },
})
