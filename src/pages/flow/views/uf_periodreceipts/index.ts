import { askAnew, defineForm, each, field, type PageOf, times } from '@/flow'
import type * as lookups from './lookups.server'

const period = defineForm('uf_periodreceipts', {
  customerid: field.text('客户编码'),
  playdepart: field.department('收款部门'),
  sectionrange1: field.date('期间开始日'),
  sectionrange2: field.date('期间结束日'),
  totalvalues: field.money('期间回款总额'),
  keptwvalues: field.money('计提金额(0.5%)'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof period>

const days = ['sectionrange1', 'sectionrange2'] as const

/** Receipts of the period, and what is kept of them. Both days decide. */
async function totalPeriod(page: Page) {
  const { formData, value } = page
  const { sectionrange1, sectionrange2, playdepart, customerid } = formData
  const asked = value.received(sectionrange1, sectionrange2, playdepart, customerid)
  const total = await askAnew(page, ['totalvalues', 'keptwvalues'], asked, formData)
  if (!total) return
  formData.totalvalues = total
  formData.keptwvalues = times(formData.totalvalues, '0.005')
}

/** Totals what one customer has paid in a period, and keeps a share of it. */
export default period.provisional().workflow('period-receipts', '客户期间回款计提', {
  '8a8ad0944e84f759014e856756a7016d': {},
  '8a8ad0944e84f759014e8567c5ad0185': {},
  '8a8ad0944e84f759014e9009697c0cd4': { edit: days, watchers: each(days, totalPeriod) },
  '8a8ad0944ea97c50014ea984a7ed001b': {},
  '8a8ad0944ef27744014ef64d1a770cc1': {},
})
