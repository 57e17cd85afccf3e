/** The lines of the report under their headings, each by its key. */
const report = {
  qynl: {
    heading: '利润情况',
    lines: {
      gjsjjzb: '营业收入',
      yycb: '营业成本',
      qjfy: '期间费用',
      glfy: '管理费用',
      yffy: '研发费用',
      cwfy: '财务费用',
      lrze: '利润总额',
      sdsfy: '所得税费用',
      jlr: '净利润',
      gmjlr: '归母净利润',
      kfjlr: '扣非净利润',
    },
  },
  cznl: {
    heading: '偿债能力',
    lines: { ldzc: '流动资产', fldzc: '非流动资产', ldfz: '流动负债', fldfz: '非流动负债', syzqy: '所有者权益', zcfzl: '资产负债率' },
  },
  ylnl: { heading: '盈利能力', lines: { mlv: '毛利率', jll: '净利率', gdqybcl: '股东权益报酬率' } },
}

const knownColumns: Record<string, string> = { gjsjjzb: 'bqincome', yycb: 'bqcost' }

/** Each line with the column of its figure. Only two columns are known; the others are assumed to be named alike. */
const lines = Object.values(report).flatMap(({ heading, lines }) =>
  Object.entries(lines).map(([key, title]) => ({ heading, title, column: knownColumns[key] ?? `bq${key}`, known: key in knownColumns })),
)

/** The rows of the report table. A figure whose assumed column the record lacks must not read as an empty one. */
export const reportRows = (record: Record<string, unknown>) =>
  lines.map(({ heading, title, column, known }) => ({
    heading,
    title,
    bqsj: known || column in record ? String((record[column] as string | null) ?? '') : '见电脑端',
  }))
