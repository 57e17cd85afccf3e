/*
 * Makes up a value for a form field from its type and label. `fitting` hashes the seed to a number
 * and calls the writer for the field's type, or `text` when there is none. `count` and `text` then
 * go through a list of patterns for the label, where the first match wins. The same seed picks the
 * same entry each time, though dates are reckoned by `inDays`.
 */
import type { Field } from '../../src/flow/fields'
import { inDays } from '../sample'
import { nameOf, phoneOf } from '../tables/companyPeople'
import { attachments } from './attachments'
import { numberFrom, oneOf } from './chance'
import { sentences, textsFor } from './words'

const two = (number: number) => String(number).padStart(2, '0')

/**
 * Order matters: 联系人电话 gets a phone number because that pattern stands before the one for names.
 */
const texts: [about: RegExp, write: (n: number) => string][] = [
  [/电话|手机|联系方式/, phoneOf],
  [/邮箱|邮件/, n => `office${n % 90}@yunqiao.example`],
  [/账号|帐号|卡号/, n => `6200${String(n).padStart(12, '0').slice(-12)}`],
  [/身份证/, n => `31010119900101${two(n % 90)}0X`],
  [/单号|编号|编码|代码|工号|号$|itss/i, n => `YQ${inDays(0).slice(0, 4)}${String(n % 100_000).padStart(5, '0')}`],
  [/年月|月份/, n => inDays(-(n % 60)).slice(0, 7)],
  [/年度|年份|^年$/, () => inDays(0).slice(0, 4)],
  [/姓名|联系人|负责人|经办|对接人|人员|人$/, n => nameOf(n % 997).objname],
]
/**
 * Narrow patterns come before the wide last one: 税率 is a rate from 5 to 24, not the amount. 税额 is
 * 6 % rounded to cents, so 1234.56 gives 74.07.
 */
const numbers: [about: RegExp, count: (n: number, amount: number) => number][] = [
  [/率|比例|占比|%|折扣/, n => 5 + (n % 20)],
  [/年度|年份|^年$/, () => Number(inDays(0).slice(0, 4))],
  [/月份|^月$/, () => Number(inDays(0).slice(5, 7))],
  [/分数|得分|评分|分$/, n => 80 + (n % 20)],
  [/单价/, n => 20 + (n % 300) + (n % 10) / 10],
  [/税额|税金/, (_, amount) => Math.round(6 * amount) / 100],
  [/额|费|价|款|金|元|合计|预算|成本|税/, (_, amount) => amount],
]
/**
 * Labels that look ahead get a day 5 to 44 days from now, the others one 1 to 25 days back.
 */
const later = /结束|截止|止$|到期|预计|计划|完成|交付|有效|要求|终/

type Write = (field: Field<any>, n: number, seed: string, amount: number) => string | number

/**
 * A label that fits no pattern gets a number from 1 to 30.
 */
const count: Write = ({ label }, n, _, amount) => numbers.find(([about]) => about.test(label))?.[1](n, amount) ?? 1 + (n % 30)
const text: Write = ({ label }, n, seed) => texts.find(([about]) => about.test(label))?.[1](n) ?? oneOf(textsFor(label), seed)
/**
 * Quarter hours from 08:00 to 17:45; 7 gives 15:45.
 */
const hour = (n: number) => `${two(8 + (n % 10))}:${two(15 * (n % 4))}`

const writers: Record<string, Write> = {
  number: count,
  // `count` may give fractions, as for unit prices and tax, so they are rounded here.
  Integer: (...of) => Math.round(Number(count(...of))),
  time({ label, fieldtype }, n) {
    if (fieldtype === 'Time') return hour(n)
    const day = inDays(later.test(label) ? 5 + (n % 40) : -(n % 25) - 1)
    return fieldtype === 'DateTime' ? `${day} ${hour(n)}` : day
  },
  textarea: (_, _n, seed) => oneOf(sentences, seed),
  html: (_, _n, seed) => `<p>${oneOf(sentences, seed)}</p><p>${oneOf(sentences, seed, 2)}</p>`,
  // At least one file, at most all: with four attachments, 6 gives 1 + 2, the first three ids.
  uploadFile: (_, n) =>
    attachments
      .slice(0, 1 + (n % attachments.length))
      .map(({ id }) => id)
      .join(),
  tab: (_, n) => (n % 2 ? '1' : ''),
}

/** A plausible value of a field that holds no ids. All sums of money are `amount`, so that what should agree does. */
export const fitting = (field: Field<any>, seed: string, amount: number) =>
  (writers[field.type] ?? text)(field, numberFrom(seed), seed, amount)
