import type { Field } from '../../../src/flow/definition/fields'
import { isNumber } from '../../../src/flow/definition/items'
import { daysOf } from './dates'
import type { Story } from './story'
import { finder } from './words'

type Count = (story: Story, n: number) => number
const cents = (amount: number) => Math.round(amount * 100) / 100
const between =
  (least: number, most: number, step = 1): Count =>
  (_, n) =>
    least + step * (n % ((most - least) / step + 1))

/** So many that one costs a few hundred, and that the price comes out in whole cents. */
const quantityFor = (amount: number) =>
  [2000, 1000, 500, 200, 100, 50, 25, 20, 10, 5, 4, 2].find(count => amount / count >= 150 && Math.round(amount * 100) % count === 0) ?? 1
const quantity: Count = ({ amount, shares }) => (shares.length ? shares : [amount]).reduce((sum, share) => sum + quantityFor(share), 0)
const whole: Count = ({ amount }) => amount
const tax: Count = ({ amount }) => amount * 0.06

/** Amounts that are not what the request is about; the first that fits holds. A limit is what was used and what remains. */
// prettier-ignore
const besideAmount: [about: RegExp, Count][] = [
  [/单价|[原现进售底]价|价格|标准/, ({ amount }) => amount / quantityFor(amount)],
  [/不含税|未税/, (story, n) => story.amount - tax(story, n)],
  [/扣|核减|减免|冲抵|罚|转出|差[额异]|优惠|逾期/, ({ amount, hasAmount }) => (hasAmount ? 0 : amount)],
  [/税额|税金|利息|手续费/, tax],
  [/(工资|月薪|薪资|薪酬|底薪)$/, between(6000, 12_000, 500)],
  [/未|剩余|余额|可用/, ({ amount }) => amount * 3],
  [/已|累计/, ({ amount }) => amount * 2],
  [/^(?!.*本次).*(合同|预算|项目|额度|限额|欠款|目标|任务|销售额|注册资|年度)/, ({ amount }) => amount * 5],
]
// prettier-ignore
const countOf = finder<Count>([
  [/.*是否.*/, between(0, 1)], [/税率/, () => 6], [/利率/, between(3, 5)], [/(完成|达成|合格|回款|出勤)率/, between(85, 100)], [/折扣/, between(85, 95)],
  [/率|比例|占比|权重|%/, between(5, 25)], [/年度|年份|^年$/, ({ day }) => Number(day.slice(0, 4))], [/月份|^月$/, ({ day }) => Number(day.slice(5, 7))],
  [/序号|行号/, ({ row = 0 }) => row + 1], [/分数|得分|评分|成绩|分值?$/, between(80, 98)], [/年龄/, between(24, 48)], [/年限|[工司]龄|年数/, between(1, 8)],
  [/[张笔条项行]数/, ({ shares }) => shares.length || 1], [/账期/, between(30, 90, 30)], [/天数?|晚数?/, daysOf], [/小时|时长|[工课]时/, story => 8 * daysOf(story)],
  [/月数|期限|期数/, between(3, 12, 3)], [/人数|人次|编制|名额/, between(2, 12)], [/[份次]数/, between(1, 4)], [/面积|平方米?/, between(200, 6000, 50)],
  [/里程|公里|距离/, between(30, 400, 5)], [/[长宽高]度?$/, between(2, 12)], [/重量|吨位?/, between(2, 30)], [/数量|[用销产]量|[件桶台套]数|库存/, quantity],
])

const isMoney = (field: Field<any>) =>
  !!field.money || (!countOf(field.label) && /额|费|价|款|金|元|合计|总计|预算|成本|税|薪|工资|收入|利润|资产|负债|补贴/.test(field.label))
const besideOf = (label: string) => besideAmount.find(([about]) => about.test(label))?.[1]
export const unitOf = ({ label }: Field<any>) => (label.includes('万元') ? 10_000 : 1)

/** It holds what the request, or its row, is about in money. */
export const isAmount = (field: Field<any>) => isNumber(field) && isMoney(field) && !besideOf(field.label)

export function numberFor(field: Field<any>, story: Story, n: number): number {
  if (!isMoney(field)) return (countOf(field.label) ?? between(1, 12))(story, n)
  return cents((besideOf(field.label) ?? whole)(story, n)) / unitOf(field)
}

/** Parts of an amount that add up to it, the largest first. */
export function split(amount: number, count: number): number[] {
  const weights = (count * (count + 3)) / 2
  const step = amount >= 100 * weights ? 10 : 1
  const parts = Array.from({ length: count }, (_, n) => step * Math.floor((amount * (count + 1 - n)) / weights / step))
  if (count) parts[0] = cents(parts[0]! + amount - parts.reduce((sum, part) => sum + part))
  return parts
}
