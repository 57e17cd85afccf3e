import type { Field } from '../../../src/flow/definition/fields'
import { attachments } from '../attachments'
import { momentFor } from './dates'
import { yesOrNo } from './names'
import { numberFor } from './numbers'
import type { Story } from './story'
import { anyText } from './words'

type Write = (field: Field<any>, story: Story, n: number) => string | number

/** Dates and numbers that the server keeps as texts are known by their labels. */
const text: Write = (field, story, n) => {
  const { label } = field
  if (story.ownKind(label)) return story.text(label, n)!
  if (story.kindOf(label) === yesOrNo) return yesOrNo[n % 2]!
  if (/(日期|时间|(开始|结束|截止|到期)日|有效期[起止从至])$/.test(label)) return momentFor(label, 'Date', story, n)
  if (/(额度?|合计|价格?|[^目]费用?|预算|收入|成本|奖金|工资|利润|负债|数量|[天人次张份]数|人天|面积)$|元[)）]$/.test(label))
    return String(numberFor(field, story, n))
  if (/(率|比例|占比)$/.test(label) && !label.endsWith('频率')) return `${numberFor(field, story, n)}%`
  return story.text(label, n) ?? (label.endsWith('名称') ? story.next(story.topic.subjects) : anyText(story))
}
/** A box for sentences gets one, whatever thing its label names. */
const prose: Write = ({ label }, story, n) => {
  const written = story.text(label, n)
  return written && (story.ownKind(label) || /。$|号$/.test(written)) ? written : story.next(story.topic.reasons)
}

const writers: Record<string, Write> = {
  number: numberFor,
  Integer: (...of) => Math.round(numberFor(...of)),
  time: ({ label, fieldtype }, story, n) => momentFor(label, fieldtype, story, n),
  textarea: prose,
  html: (...of) => `<p>${prose(...of)}</p>`,
  uploadFile({ label }, { title }, n) {
    const [photo, note, quotation, papers] = attachments.map(({ id }) => id)
    if (/(?<!执)照|图|设计稿/.test(label)) return photo!
    if (label.includes('报价')) return quotation!
    if (!/附件/.test(label)) return papers!
    const isBought = /采购|申购|询价|比价|付款|费用|广告|维[修护]|外包|技改/.test(title)
    const isOnSite = /工程|项目|施工|店|广告|活动|验收|检查|整改|事故|投诉/.test(title)
    return [isBought ? quotation : papers, note, ...(isOnSite ? [photo] : [])].slice(0, 1 + (n % 3)).join()
  },
  tab: (_field, _story, n) => (n % 2 ? '1' : ''),
}

/** A plausible value of a field that holds no ids; `n` is a number of its own. */
export const fitting: Write = (field, story, n) => (writers[field.type] ?? text)(field, story, n)
