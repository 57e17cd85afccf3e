import { defineForm, Ended, field, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const deduction = defineForm('uf_zlkkbd', {
  title: field.text('标题'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  compcode: field.select('公司名称'),
  gysbh: field.record('供应商编号', '8a8acee26b8cc194016b934096ea2b44'),
  gysmc: field.text('供应商名称'),
  reqdate: field.date('申请日期'),
  flowno: field.text('单号'),
  isoem: field.select('是否OEM', '8a8ad0de65a6e4be0165b1f5f9683581'),
  jsgcs: field.person('技术工程师'),
  kklx: field.text('扣款原因'),
  kkzje: field.money('扣款总金额'),
  thbccpfl: field.select('退货补偿产品分类', '8a8ad094436d1fda01439f2107917ebe'),
  flow: field.request('相关投诉流程'),
  asofdate: field.date('截止日期'),
  content: field.richText('内容及说明'),
  addition: field.files('附件'),
}).asks<typeof lookups>()
type Page = PageOf<typeof deduction>

/** The fourth working day from the server's today on; when 31 days hold fewer, the last of them. Without any, a calendar that refused leaves the date. */
async function fourthWorkday({ formData, value }: Page) {
  const start = await value.serverTime()
  const workdays: string[] = []
  let otherwise = ''
  for (let offset = 0; offset <= 30 && workdays.length < 4; offset++) {
    const date = start && (await value.daysLater(start, offset)).slice(0, 10)
    if (!date) throw new Ended('the server told no date')
    const mark = await onRefusalOnly<string | undefined>(value.isWorkday(date), undefined)
    if (mark === '1') workdays.push(date)
    if (mark === undefined) otherwise = formData.asofdate
  }
  return workdays.at(-1) ?? otherwise
}

async function stampAsOfDate(page: Page) {
  const asofdate = await fourthWorkday(page)
  page.keep(() => page.fill({ asofdate }))
  await page.confirm('请确认公司名称是否选择正确？', '提示', '确定')
}

const withEngineer = { hide: ['compcode', 'asofdate'] } as const
const plain = { hide: [...withEngineer.hide, 'isoem', 'jsgcs'] } as const

/** Charges a supplier for faults that were found after his goods were accepted. */
export default deduction.workflow('8a8ad02057f77e84015800093ea8125a', '事后质量扣款流程', {
  '8a8ad02057f77e840157ffe50f5d6ff4': plain,
  '8a8ad02057f77e840157ffe69c8a756e': plain,
  '8a8ad0205cbea889015cbf3fe4485ed1': plain,
  '8a8ad0de6219b9240162227891587720': { submitBefore: stampAsOfDate },
  '8a8ad0de6628dc2c016653a4a7cf2870': withEngineer,
  '8a8ad0de6628dc2c016653a46051285f': withEngineer,
  '8a8ad0de67f319fb0167fe8a800e3245': withEngineer,
  '8a8acee26b4fb2bd016b509f8fd7256b': withEngineer,
})
