import { defineForm, field, keysOf, type PageOf } from '@/flow'
import { figures, reportRows } from './report'

const statement = defineForm('uf_cwreportsp', {
  ...figures,
  uf_new_table: field.table(
    '财务报表',
    { heading: field.text('类别'), title: field.text('项目'), bqsj: field.number('本期数据') },
    { saved: false },
  ),
}).outline()

const uf_cwreportsp_load = ({ setRows, allData }: PageOf<typeof statement>) =>
  setRows('uf_new_table', reportRows(allData.uf_cwreportsp![0]!))

/** Circulates the financial statement of a period; its figures are read as one table. */
export default statement.workflow('8a8ad09453d06acb01540ed9ced219cd', '财务报表审批', {
  '*': { hide: [...keysOf(figures), 'uf_new_table'], doAfterGetData: uf_cwreportsp_load, view: 'below' },
  '8a8ad09453d06acb01540ed489e2186f': {},
  '8a8ad09453d06acb01540ed638cb18a1': {},
  '8a8ad09453d06acb01540ed67a6818d3': {},
  '8a8ad09453d06acb01540ed6acf11905': {},
  '8a8ad09453d06acb01540ed6e2e61937': {},
  '8a8ad09453d06acb01540ed729651969': {},
})
