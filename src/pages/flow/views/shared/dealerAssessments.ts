import { field, rowsMinLength } from '@/flow'

/** Judgements of a dealer at which a level must look closer. */
export const topGrade = '8a8ad0b965288993016528a5e87000e6'
export const highGrade = '8a8ad094443ef8e10144437e38433971'
/** The grade at which the region's director need not visit. */
export const plainGrade = '8a8ad094443ef8e10144437e38433973'

/** The projects that a customer brings with him. */
export const uf_gcxmzb = field.table('工程项目', {
  gcxmname: field.record('项目名称'),
  gcbbno: field.text('报备编号'),
  gcstatus: field.select('项目状态'),
  gcxmdl: field.select('项目大类'),
  gcgjjd: field.select('跟进阶段'),
  gcxmdj: field.select('项目等级'),
  sfzhxm: field.select('是否综合项目'),
  gckh: field.text('工程客户'),
  gcqyjl: field.text('区域经理'),
  tjdw: field.text('推荐单位'),
  zjgxsj: field.text('最近更新时间'),
})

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
