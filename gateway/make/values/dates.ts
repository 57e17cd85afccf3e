import { daysAfter, today } from '../../../src/utils/dates'
import type { Story } from './story'

/** How many days the matter lasts, the first and the last among them. */
export const daysOf = (story: Story) => 2 + (story.number('days') % 4)
const start = (story: Story) => daysAfter(today(), 2 + (story.number('start') % 6))

type Moment = [about: RegExp, day: (story: Story, n: number) => string, time?: string]
/** The first that fits holds. */
// prettier-ignore
const moments: Moment[] = [
  [/出生/, (_, n) => daysAfter(today(), -9000 - (n % 7000))],
  [/^(?!.*(预计|计划|拟)).*(入职|入司|毕业|成立|购[置买入车]|参加工作)/, (_, n) => daysAfter(today(), -400 - (n % 2000))],
  [/申请(日|时)|登记|填[写报表]|提[报交]|创建|发起|制单|^日期$/, ({ day }) => day],
  [/(有效|合同|协议|租|保险|授权|返利).*(止|结束|到期|至)|到期|有效期$/, story => daysAfter(start(story), 364), '17:00'],
  [/结束|截[止至]|止|返[回程]|离店/, story => daysAfter(start(story), daysOf(story) - 1), '17:00'],
  [/开始|起|从$|出发|生效|入住/, start, '09:00'],
  [/实际/, ({ day }) => day],
  [/预计|计划|上线|关店|[期希]望|拟|完成|交[付货]|要求|期限|[还付]款|归还|延期/, (story, n) => daysAfter(start(story), 7 + (n % 20))],
]
const earlier: Moment = [/./, ({ day }, n) => daysAfter(day, -1 - (n % 10))]

/** A date, a time or both, as the field's type says. */
export function momentFor(label: string, fieldtype: string, story: Story, n: number): string {
  const [, day, time = `${String(9 + (n % 8)).padStart(2, '0')}:${n % 3 ? '30' : '00'}`] =
    moments.find(([about]) => about.test(label)) ?? earlier
  if (fieldtype === 'Time') return time
  return fieldtype === 'DateTime' ? `${day(story, n)} ${time}` : day(story, n)
}
