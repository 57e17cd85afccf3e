import { assumed, defineForm, field, type Field, type PageOf } from '@/flow'

const criteria = { place: '位置', location: '位置', area: '面积', market: '市场', city: '城市', store: '门店' }
export const firstCriteria = ['place', 'market', 'city', 'store'] as const
export const secondCriteria = ['place', 'city', 'store'] as const
export const thirdCriteria = ['location', 'area', 'market', 'store'] as const

/** The columns in which a group of raters scores, such as `bzplacescore`. */
export const scoresOf = <G extends string, C extends string>(group: G, of: readonly C[]) =>
  of.map(criterion => `${group}${criterion}score` as const)

const columns = <G extends string, C extends keyof typeof criteria>(group: G, rater: string, of: readonly C[]) =>
  Object.fromEntries(of.map(criterion => [`${group}${criterion}score`, field.number(`${rater}${criteria[criterion]}评分`)])) as Record<
    `${G}${C}score`,
    Field
  >

export const fundApplication = defineForm('uf_fundapply', {
  applydep: field.department('申请部门'),
  applydate: field.date('申请日期'),
  ...assumed({ custname: field.customer('客户名称'), storename: field.text('门店名称') }),
  cityrank: field.select('城市级别'),
  rentamount: field.money('租金金额'),
  realitymoney: field.money('支持金额'),
  wpbz: field.longText('评分标准', { saved: false }),
  uf_fundscore: field.table('门店评分', {
    ...columns('sq', '省区', firstCriteria),
    ...columns('wd', '网点', firstCriteria),
    ...columns('bz', '本部', firstCriteria),
    bztotalscore: field.number('本部总分'),
  }),
  xcwpbz: field.longText('县城评分标准', { saved: false }),
  uf_fundscore2: field.table('县城门店评分', {
    ...columns('sq', '省区', secondCriteria),
    ...columns('wd', '网点', secondCriteria),
    ...columns('bz', '本部', secondCriteria),
  }),
  jywpbz: field.longText('专项评分标准', { saved: false }),
  uf_fundscore3: field.table('专项门店评分', {
    ...columns('pro', '省区', thirdCriteria),
    ...columns('channel', '渠道', thirdCriteria),
    channeltotalscore: field.number('渠道总分'),
    ...columns('mini', '本部', thirdCriteria),
    minitotalscore: field.number('本部总分'),
  }),
}).outline({ amount: field.money('申请金额'), usedate: field.date('用款日期') })
export type Page = PageOf<typeof fundApplication>
