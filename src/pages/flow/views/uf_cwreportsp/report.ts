import { assumed, field, keysOf } from '@/flow'

/** The figures of the report. Only two columns are known; the others are assumed to be named alike. */
export const figures = {
  bqincome: field.money('营业收入'),
  bqcost: field.money('营业成本'),
  ...assumed({
    bqqjfy: field.money('期间费用'),
    bqglfy: field.money('管理费用'),
    bqyffy: field.money('研发费用'),
    bqcwfy: field.money('财务费用'),
    bqlrze: field.money('利润总额'),
    bqsdsfy: field.money('所得税费用'),
    bqjlr: field.money('净利润'),
    bqgmjlr: field.money('归母净利润'),
    bqkfjlr: field.money('扣非净利润'),
    bqldzc: field.money('流动资产'),
    bqfldzc: field.money('非流动资产'),
    bqldfz: field.money('流动负债'),
    bqfldfz: field.money('非流动负债'),
    bqsyzqy: field.money('所有者权益'),
    bqzcfzl: field.text('资产负债率'),
    bqmlv: field.text('毛利率'),
    bqjll: field.text('净利率'),
    bqgdqybcl: field.text('股东权益报酬率'),
  }),
}

/** The first figure under each heading. */
const headings: Partial<Record<keyof typeof figures, string>> = { bqincome: '利润情况', bqldzc: '偿债能力', bqmlv: '盈利能力' }

/** The rows of the report table. A figure whose assumed column the record lacks must not read as an empty one. */
export function reportRows(record: Record<string, unknown>) {
  let heading = ''
  return keysOf(figures).map(column => {
    const { label, assumed } = figures[column]
    heading = headings[column] ?? heading
    return { heading, title: label, bqsj: !assumed || column in record ? String((record[column] as string | null) ?? '') : '见电脑端' }
  })
}
