import { assumed, choose, defineForm, field, minus, num, onAnyFailure, otherThan, type PageOf, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

export const meetings = { plain: '8a8ad0a03fa7a5dc013fbbca51f304e6', training: '8a8ad0a03fa7a5dc013fbbca51f304e7' }
export const subjects = { meeting: '8a8acee2766efb2d01766f73531f5113', training: '8a8acee2766efb2d01766f7354215145' }
export const beyond = { yes: '40288098276fc2120127704884290210', no: '40288098276fc2120127704884290211' }

const meeting = defineForm('uf_guidemeetting3', {
  applydate: field.date('申请日期'),
  area: field.department('所属区域'),
  meettype: field.select('会议类型'),
  feekemu: field.select('费用科目'),
  allfee: field.money('费用合计'),
  applyprice: field.money('月度预算'),
  applyedprice: field.money('本月已申请金额'),
  ifbeyondapply: field.select('是否超预算', { [beyond.no]: '否', [beyond.yes]: '是' }),
  objtitle: field.text('对象名称'),
  objrank: field.text('对象级别'),
  uf_guidemeeting_leaner: field.table('参会人员', assumed({ name: field.text('姓名'), store: field.text('所在门店') })),
  uf_guidemeet_realitem: field.table('实际开展项目', assumed({ item: field.text('项目内容'), amount: field.money('金额') })),
  uf_guidemeet_selectobj: field.table('评选对象', assumed({ name: field.text('姓名') })),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof meeting>

const chooseSubject = (page: Page) =>
  choose(page, 'feekemu', page.formData.meettype === meetings.training ? subjects.training : subjects.meeting)

/** A stored figure does where a new one can't be had. Without either nobody knows what is left, and the request waits. */
const unlessStored = <X>(stored: string, asked: Promise<X[]>) => (stored ? onAnyFailure(asked, []) : asked)

async function fillBudget({ formData, returned, clear, find }: Page) {
  // They may be those of another month, region or subject.
  if (returned) clear(['applyprice', 'applyedprice'])
  const { area, feekemu, applydate, applyprice, applyedprice } = formData
  const month = applydate.slice(0, 7)
  const [budget] = await unlessStored(applyprice, find.monthBudget(area, feekemu, month))
  if (budget) formData.applyprice = budget.applyprice
  const [applied] = await unlessStored(applyedprice, find.appliedInMonth(area, feekemu, month))
  if (applied) formData.applyedprice = applied.yishenqing || '0'
}

/** Stored amounts may have thousands separators. */
const convertToNumber = (amount: string) => amount.replaceAll(',', '')

/** A request over the budget goes on, with its flag. */
function flagBudget({ formData, fill, toast }: Page) {
  const left = minus(convertToNumber(formData.applyprice), convertToNumber(formData.applyedprice))
  const over = num(minus(convertToNumber(formData.allfee), left)) > 0
  fill({ ifbeyondapply: over ? beyond.yes : beyond.no, ifbeyondapply_name: over ? '是' : '否' })
  if (over) toast('已超出预算!')
}

const sections = ['uf_guidemeeting_leaner', 'uf_guidemeet_realitem', 'uf_guidemeet_selectobj', 'objtitle', 'objrank'] as const
const review = { doAfterGetData: showWhen('meettype', otherThan(meetings.plain), sections) }

/** The fee of a meeting for shop guides, set against the region's budget of the month. */
export default meeting.workflow('8a8ad0a03fa7a5dc013fbd9b288c3f83', '导购会议费用申请', {
  '8a8ad0a03fa7a5dc013fae11299a0421': { doAfterGetData: [chooseSubject, fillBudget], submitBefore: flagBudget },
  '8a8ad0a03fa7a5dc013fae16d60e0446': review,
  '8a8ad0a03fa7a5dc013fbbe9aced0534': review,
  '8a8ad0944645642201464b2ce63c6806': review,
  '8a8ad0944645642201464b2e9cb46854': review,
})
