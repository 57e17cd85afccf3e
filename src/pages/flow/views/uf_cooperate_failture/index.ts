import { defineForm, field, holds, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const outcome = defineForm('uf_cooperate_failture', {
  project: field.record('项目名称'),
  projectcode: field.text('项目编号'),
  customer: field.record('客户名称'),
  forecastmoney: field.money('预计本年度施工金额(万元)'),
  contractamt: field.money('标准合同金额(万)'),
  ifdt: field.text('是否已有同项目记录'),
  enddate: field.date('结束日期'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof outcome>

const integratedBoard = '8a8ad0455ac51e71015ac56ea9e30727'

/** Of a project with integrated boards the amounts count the boards alone. */
const labelAmounts =
  (contractamt: string) =>
  async ({ find, label }: Page) => {
    const [stored] = await onAnyFailure(find.systems(), [])
    if (stored && holds(stored.twelvesystem, integratedBoard)) label({ forecastmoney: '预计本年度施工金额(仅计一体板)(万元)', contractamt })
  }
const boardLabels = labelAmounts('标准合同金额(仅计一体板）（万）')
const narrowBoardLabels = labelAmounts('标准合同金额(仅计一体板)(万)')

async function noteEarlierRecord({ formData, find, requestid }: Page) {
  const records = await onAnyFailure(find.finishedRecords(formData.projectcode, formData.customer), undefined)
  if (records) formData.ifdt = records[0] && records[0].requestid !== requestid ? '是' : '否'
}

async function stampEnd({ formData, value }: Page) {
  formData.enddate = await value.serverDate()
}

/** Records how the cooperation on a project has turned out. */
export default outcome.workflow('8a8ad09446cd040f0146dad37dd53427', '项目合作结果确认', {
  '8a8ad0455ac51e71015ad12d3a083f6a': { doAfterGetData: [boardLabels, noteEarlierRecord], submitBefore: stampEnd },
  '8a8ad0455ac51e71015ad12a7ac13d34': { doAfterGetData: boardLabels },
  '8a8ad0455ac51e71015ad12525663975': { doAfterGetData: boardLabels },
  '8a8ad0455ac51e71015ad133b941467e': { doAfterGetData: boardLabels },
  '8a8ad0b965dc443a0165dc7fa4600443': { doAfterGetData: narrowBoardLabels },
  '8a8ad0b965dc443a0165dc7f827e040d': { doAfterGetData: narrowBoardLabels },
})
