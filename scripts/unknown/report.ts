import type { Backend } from '../../gateway/direct'
import type { Fields } from '../../src/flow/definition/fields'
import { anyLayout, type Form, isServerId } from '../../src/flow/definition/form'
import { isTable } from '../../src/flow/definition/items'
import { type Listless, type Trial, tryLayout } from './trial'

interface Tried {
  form: Form<any, any>
  /** The layouts that a company's server can name, and those that stand under a readable key. */
  reached: Trial[]
  waiting: Trial[]
}

const everyField = (fields: Fields, path = ''): [key: string, field: Fields[string]][] =>
  Object.entries(fields).flatMap(([key, field]) => [[path + key, field], ...(isTable(field) ? everyField(field.columns, `${key}.`) : [])])
const guesses = ({ form }: Tried, kind: 'deciding' | 'extra') =>
  everyField(form.fields).flatMap(([key, { assumed, label }]) => (assumed === kind ? `${key}（${label}）` : []))
const keys = (trials: Trial[]) => trials.map(({ layoutid }) => layoutid)
const lists = ({ reached, waiting }: Tried, wanted: (item: Listless) => boolean) => {
  const items = [...reached, ...waiting].flatMap(({ listless }) => listless).filter(wanted)
  return [...new Map(items.map(({ fieldtype, label }) => [fieldtype, `${fieldtype}（${label}）`])).values()]
}
const unchecked = ({ form, waiting }: Tried) => keys(waiting).filter(key => form.open(key)!.rules.submitBefore.length)
/** The nodes whose opinions a layout would show, if it knew their ids. */
const unknownNodes = ({ form }: Tried) =>
  form.layoutids
    .flatMap(id => form.open(id)!.rules.doAfterGetData)
    .flatMap(rule => ('nodes' in rule ? Object.entries(rule.nodes as Record<string, string>) : []))
    .flatMap(([key, node]) => (isServerId(node) ? [] : `${node}（${form.fields[key].label}）`))
const isRefused = ({ refusal }: Trial) => refusal !== undefined

const counts: Record<string, (tried: Tried) => unknown> = {
  打不开: ({ form, reached }) => form.isProvisional || !reached.length,
  能打开但每次提交都被拒绝: ({ form, reached }) => !form.isProvisional && reached.length && reached.every(isRefused),
  '不知道任何布局，每个节点都只读': ({ form }) => !form.knowsLayouts,
  '有校验写在没有编号的布局里，不会执行': tried => unchecked(tried).length,
}

/** What each heading lists of a form. */
const sections: Record<string, (tried: Tried) => string[]> = {
  '打不开：表名是暂拟的，目录和主表须改用真实的表名': ({ form }) => (form.isProvisional ? [form.table] : []),
  '打不开：须给出这些布局的编号': ({ reached, waiting }) => (reached.length ? [] : keys(waiting)),
  '不能提交：须给出这些字段的真实列名': tried => {
    if (!tried.reached.some(({ unseen }) => unseen)) return []
    const deciding = guesses(tried, 'deciding')
    return deciding.length ? deciding : ['（没有可显示的字段）']
  },
  必填却没有可选项: tried => lists(tried, ({ mayBeRequired }) => mayBeRequired),
  '不知道用哪一组“是/否”选项': tried => lists(tried, ({ yesNo }) => yesNo),
  样例在提交时被拒绝的其他原因: ({ reached }) => reached.flatMap(({ unseen, refusal }) => (unseen ? [] : (refusal ?? []))),
  '校验不会执行：须给出这些布局的编号': tried => (tried.reached.length ? unchecked(tried) : []),
  其余等待编号的布局: tried => (tried.reached.length ? keys(tried.waiting).filter(key => !unchecked(tried).includes(key)) : []),
  等待编号的流程: ({ form }) => [...form.workflows.keys()].filter(id => !isServerId(id)),
  '审批意见不会显示：须给出这些节点的编号': unknownNodes,
  其余没有可选项的字段: tried => {
    const told = lists(tried, ({ mayBeRequired, yesNo }) => mayBeRequired || yesNo)
    return lists(tried, () => true).filter(list => !told.includes(list))
  },
  '其余假定的字段，缺少时不显示': tried => [
    ...(tried.reached.some(({ unseen }) => unseen) ? [] : guesses(tried, 'deciding')),
    ...guesses(tried, 'extra'),
  ],
}

/** Tries every layout of these forms against a server that has none of the guessed names, and says what it lacks. */
export async function report(backend: Backend, forms: Form<any, any>[]): Promise<string> {
  const all: Tried[] = []
  for (const form of forms) {
    const tried: Tried = { form, reached: [], waiting: [] }
    for (const id of form.layoutids)
      tried[id === anyLayout || isServerId(id) ? 'reached' : 'waiting'].push(await tryLayout(backend, form.table, id))
    all.push(tried)
  }

  const tables = (holds: (form: Form<any, any>) => boolean) => forms.filter(holds).map(({ table }) => table)
  const section = (heading: string, lines: string[], joint = '\n  ') =>
    lines.length ? [`${heading}（${lines.length} 个表单）\n  ${lines.join(joint)}`] : []
  const head = Object.entries(counts).map(([what, holds]) => `  ${all.filter(holds).length} 个${what}`)
  const body = Object.entries(sections).flatMap(([heading, find]) => {
    const lines = all.flatMap(tried => {
      const { table, workflows } = tried.form
      const found = [...new Set(find(tried))]
      return found.length ? `${table} ${[...new Set(workflows.values())].join('、')}：${found.join('、')}` : []
    })
    return section(heading, lines)
  })
  return `${[
    [`服务器上没有任何假定的列名、选项和编号时（单号、申请人等常用列除外），${forms.length} 个表单中：`, ...head].join('\n'),
    ...body,
    ...section(
      '不知道任何布局',
      tables(form => !form.knowsLayouts),
      ' ',
    ),
    ...section(
      '缺少完整的字段表，只显示概要',
      tables(form => form.isOutline),
      ' ',
    ),
  ].join('\n\n')}\n`
}
