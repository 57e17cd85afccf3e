import { assumed, daysAfter, defineForm, field, onAnyFailure, onRefusalOnly, type PageOf, whole } from '@/flow'
import type * as lookups from './lookups.server'

const notInMaster = '8a8ad0f86396ccac01639b7d74911982'
const usualLeadDays = 3

const trial = defineForm('uf_oem_pilot', {
  flowno: field.text('单号'),
  sfzskh: field.select('是否正式客户'),
  custname: field.record('客户'),
  soldno: field.text('售达方编号'),
  saledeptname: field.department('销售部门'),
  kefadate: field.dateTime('可发货时间'),
  deliverydate: field.dateTime('交货时间'),
  uf_oem_pilot_sub: field.table('试单明细', {
    ...assumed({ product: field.text('产品名称'), quantity: field.number('数量') }),
    suppid: field.text('供应商账号'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof trial>

/** For a customer whom the master lacks, the column holds the name itself. */
async function refreshCustomerName({ formData, find, fill }: Page) {
  if (formData.sfzskh === notInMaster) fill(await onAnyFailure(find.customerName(formData.flowno), []))
}

/** An order without lines lacks its first supplier. */
function checkSuppliers({ rows, refuseIf }: Page) {
  const lines = rows('uf_oem_pilot_sub')
  const lacking = lines.length ? lines.findIndex(({ suppid }) => !suppid) : 0
  refuseIf(lacking >= 0, `第${lacking + 1}行的供应商账号不能为空!`)
}

/** The sales organisation's lead time after the goods are ready, in calendar days; without that date the stored one stays. */
async function setDeliveryDate({ formData, find }: Page) {
  const { saledeptname, soldno, kefadate } = formData
  const [lead] = await onRefusalOnly(find.leadDays(saledeptname, soldno), [])
  const date = daysAfter(kefadate, lead?.attachday ? whole(lead.attachday) : usualLeadDays)
  if (date) formData.deliverydate = date + kefadate.slice(10, 19)
}

/** A trial order for goods that a contract manufacturer makes. */
export default trial.workflow('8a8ad0de5ecd27ee015f0fd992400785', 'OEM试单', {
  '8a8ad0de5f489b7a015f7043b0b26c46': { doAfterGetData: refreshCustomerName },
  '8a8acee27562ebdb01756307a11d0c01': { edit: ['uf_oem_pilot_sub.suppid'], submitBefore: checkSuppliers },
  '8a8ad0de5ecd27ee015f2478fe913ffd': { submitBefore: setDeliveryDate },
  '8a8acee27562ebdb017563aca9e32839': {},
  '8a8ad0de5ecd27ee015f0fe1dd6d0c50': {},
  '8a8ad0de5ecd27ee015f247751d13de1': {},
  '8a8ad0de5ecd27ee015f24781b9f3ee3': {},
  '8a8ad0de6628dc2c01669fbad7ed2fde': {},
  '8a8ad0de6628dc2c0166a55fd7ca25fe': {},
})
