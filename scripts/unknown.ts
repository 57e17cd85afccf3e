import { forms } from '../gateway/forms'
import type { Fields } from '../src/flow/fields'
import { type Form, isServerId } from '../src/flow/form'
import { isTable, lacksList } from '../src/flow/items'

/* Prints what a company still has to tell the forms, folder by folder: `npm run unknown`. */

const everyField = (fields: Fields, path = ''): [key: string, field: Fields[string]][] =>
  Object.entries(fields).flatMap(([key, field]) => [[path + key, field], ...(isTable(field) ? everyField(field.columns, `${key}.`) : [])])

const keysWhere = (form: Form<any, any>, holds: (field: Fields[string]) => unknown) =>
  everyField(form.fields).flatMap(([key, field]) => (holds(field) ? `${key}（${field.label}）` : []))

/** Only a field that some layout opens needs its list; the others show the names that the record brings. */
function withoutList(form: Form<any, any>): string[] {
  const items = form.layoutids.flatMap(id => form.open(id)!.items.flatMap(item => [item, ...(item.subItemsList ?? [])]))
  const open = items.filter(item => !item.disabled && lacksList(item))
  return [...new Set(open.map(({ fieldtype, label }) => `${fieldtype}（${label}）`))]
}

const kinds: Record<string, (form: Form<any, any>) => string[]> = {
  缺少完整的字段表: form => (form.isOutline ? [form.table] : []),
  假定的字段: form => keysWhere(form, ({ assumed }) => assumed && assumed !== 'usual'),
  等待编号的流程: form => [...form.workflows.keys()].filter(id => !isServerId(id)),
  等待编号的布局: form => (form.knowsLayouts ? form.layoutids.filter(id => !isServerId(id)) : []),
  没有选项编号的字段: withoutList,
}

const totals = new Map(Object.keys(kinds).map(kind => [kind, 0]))
for (const form of forms.values()) {
  const lines = Object.entries(kinds).flatMap(([kind, find]) => {
    const found = find(form)
    totals.set(kind, totals.get(kind)! + found.length)
    return found.length ? `  ${kind}：${found.join('、')}` : []
  })
  if (lines.length) console.log([`${form.table}  ${[...new Set(form.workflows.values())].join('、')}`, ...lines].join('\n'))
}
console.log(`\n共 ${forms.size} 个表单。${[...totals].map(([kind, count]) => `${kind} ${count}`).join('，')}`)
