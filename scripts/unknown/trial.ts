import type { Backend } from '../../gateway/direct'
import { forms } from '../../gateway/forms'
import type { Fields, YesNo } from '../../src/flow/definition/fields'
import type { FormPage } from '../../src/flow/opened/form-page'
import type { Name } from '../../gateway/catalogue/names'
import { isTable, type Item, lacksList } from '../../src/flow/definition/items'
import { isUnseen } from '../../src/flow/opened/unseen'
import type { Values } from '../../src/flow/records'
import { enter, fillRequired, openSample } from '../../src/pages/flow/views/standIn.server'

/* The stand-in makes its tables and lists from our guesses. Here it answers as a server that has only those which the company has named. */

/** Whether the company has named what the app calls so. */
export type Named = (what: Name['what'], app: string) => boolean

/** A choice or picker without a list that its layout or a rule opens. */
interface Listless extends Item {
  mayBeRequired: boolean
}

/** What became of a layout's sample request there. */
export interface Trial {
  layoutid: string
  /** The outline shows too little to be approved. */
  unseen: boolean
  /** What the approver was told when he could not submit it. */
  refusal?: string
  listless: Listless[]
}

function dropGuesses(owner: string, fields: Fields, tables: Record<string, Values[]>, isNamed: Named) {
  for (const [key, field] of Object.entries(fields)) {
    const guessed = !!field.assumed && field.assumed !== 'usual'
    if (isTable(field)) {
      if (guessed && !isNamed('table', key)) delete tables[key]
      else dropGuesses(key, field.columns, tables, isNamed)
    } else if (guessed && !isNamed('column', `${owner}.${key}`))
      for (const row of tables[owner] ?? []) for (const name of [key, `${key}_name`]) delete row[name]
  }
}

/** The fields of which a rule ever says whether they are open, or required: with other values it may say so. */
function noteSwitches({ sheet, opened }: FormPage) {
  const switched = { disabled: new Set<string>(), required: new Set<string>() }
  // A rule that is for certain approvers or requests ends early with the sample: only its text tells.
  const text = JSON.stringify(opened.rules, (_, rule) => (typeof rule === 'function' ? String(rule) : rule))
  for (const [, member, keys] of text.matchAll(/\b(edit|require)\d*\((\[[^\]]*|[^,)]*)/g))
    for (const [, key] of keys!.matchAll(/(\w+)\\?["']/g)) switched[member === 'edit' ? 'disabled' : 'required'].add(key!)

  const set = sheet.set.bind(sheet)
  sheet.set = (keys, look, row) => {
    for (const flag of ['disabled', 'required'] as const)
      if (flag in look) for (const key of keys) switched[flag].add(key.split('.').at(-1)!)
    set(keys, look, row)
  }
  return switched
}

export async function tryLayout(backend: Backend, table: string, layoutid: string, isNamed: Named): Promise<Trial> {
  const isGuess = (type: string) => type.includes('.') && !isNamed('list', type)
  const isListless = (item: Item) => lacksList(item) && isGuess(item.fieldtype!)
  const { fields } = forms.get(table)!.open(layoutid)!
  let switched!: ReturnType<typeof noteSwitches>
  const { page, told } = await openSample(
    backend,
    { table, layoutid },
    async (endpoint, call, body) => {
      const reply = await call()
      const { data } = reply
      if (data && endpoint === 'getBusinessInfo') dropGuesses(table, fields, data, isNamed)
      if (data && endpoint === 'getBusinessSelectCodeInfo') for (const type of Object.keys(data).filter(isGuess)) data[type] = []
      return endpoint === 'getUnderSelectCodeInfoByPidList' && isGuess(body.typeidAndPidList[0].typeid) ? { ...reply, data: {} } : reply
    },
    page => (switched = noteSwitches(page)),
  )
  const { sheet, opened } = page
  const unseen = isUnseen(page)
  await fillRequired(page, item => !isListless(item))
  const refusal = (await page.submission.submit('同意')) ? undefined : (told.at(-1) ?? '')

  // Some rules speak only after a change, and some bring options of their own.
  for (const { key, list = [] } of sheet.items.filter(({ key }) => opened.rules.watchers[key])) {
    const options = Object.values((fields[key] as Partial<YesNo>).answers ?? list.slice(0, 10).map(({ id }) => id))
    for (const option of options) await page.change(data => (data[key] = option))
  }
  await enter(page, item => !isListless(item))
  const cells = sheet.tables.flatMap(table => sheet.cells(table, sheet.formData[table][0]))
  const listless = [...sheet.items, ...cells]
    .filter(item => isListless(item) && (!item.disabled || switched.disabled.has(item.key)))
    .map(item => ({ ...item, mayBeRequired: !!item.required || switched.required.has(item.key) }))
  return { layoutid, unseen, refusal, listless }
}
