import { field, rowsMinLength } from '@/flow'

/** Judgements of a dealer at which a level must look closer. */
export const topGrade = '8a8ad0b965288993016528a5e87000e6'
export const highGrade = '8a8ad094443ef8e10144437e38433971'
/** The grade at which the region's director need not visit. */
export const plainGrade = '8a8ad094443ef8e10144437e38433973'

export const visitContent = { bfnr: field.longText('拜访考察工作详细内容') }
export const decorationVisit = {
  bfrq: field.date('拜访日期'),
  ptry: field.text('陪同人员'),
  bfnr: field.longText('拜访考察内容及评估意见'),
  zpfj: field.files('照片附件'),
}

/** Opens a table of decoration paint visits. */
export const decorationVisitsIn = <T extends string>(table: T) =>
  [table, `${table}.bfrq`, `${table}.ptry`, `${table}.bfnr`, `${table}.zpfj`] as const

/** Refuses the first visit that is told in less than 50 characters; its number stands between the two texts. */
export const visitsTold = <T extends string>(table: T, before: string, after: string) =>
  rowsMinLength(table, 'bfnr', 50, row => before + row + after)

export const contactKinds = {
  person: '8a8ad0944d944697014d94deca4b0690',
  phone: '8a8ad0944d944697014d94deca4b0692',
  name: '8a8ad0944d944697014d94deca4b0691',
}

/** By what a customer is recognised, as his record says. `gap` stands between a person and his phone. */
export function contactSummary(customer: Record<'pcck' | 'connector' | 'iphoneno' | 'customername', string>, gap = '') {
  const phone = `联系电话:${customer.iphoneno}`
  const summaries = {
    [contactKinds.person]: `联系人:${customer.connector}${gap}${phone}`,
    [contactKinds.phone]: phone,
    [contactKinds.name]: `客户名称:${customer.customername}`,
  }
  return summaries[customer.pcck] ?? ''
}
