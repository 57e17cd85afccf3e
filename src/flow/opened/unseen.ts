import type { FormPage } from './form-page'
import type { Fields } from '../definition/fields'
import type { Item } from '../definition/items'
import { isHead, lacksColumns } from '../definition/outline'
import { num } from '../definition/values'
import { columnsOf, type Values } from '../records'

type Page = Pick<FormPage, 'opened' | 'sheet' | 'originalFormData' | 'entries'>

type Shown = Item & { value: string; isOwn: boolean }

/** The fields and cells on the screen, each with its value; `isOwn` says that the request brought one, or that somebody entered it. */
function onScreen(page: Page, items: Item[], values = page.sheet.formData, arrived = page.originalFormData): Shown[] {
  const { sheet, entries } = page
  const isOwn = ({ key }: Item) => !!arrived[key] || (!!values[key] && entries.after(0, values, key))
  const stored = (table: string, { id }: Values): Values => (id && arrived[table]?.find((row: Values) => row.id === id)) || {}
  return items
    .filter(item => sheet.draws(item) && item.type !== 'singleRow')
    .flatMap(item =>
      item.type === 'table'
        ? sheet.rows(item.key).flatMap(row => onScreen(page, sheet.cells(item.key, row), row, stored(item.key, row)))
        : { ...item, value: values[item.key], isOwn: isOwn(item) },
    )
}

const isMeant = ({ isHidden, absent }: Item) => !isHidden || absent === 'missed'
const holdsAmount = (item: Item): boolean => !!item.money || !!item.subItemsList?.some(column => isMeant(column) && holdsAmount(column))

/**
 * An outline that got nothing of what a decision rests on or of what its rows are about, that is about an amount and shows none,
 * or that has nothing to show but who, when and a number, and what its rules wrote.
 */
export function isUnseen(page: Page): boolean {
  const { opened, sheet } = page
  if (!opened.outline) return false
  const isDeciding = (item: Item, fields: Fields) => isMeant(item) && fields[item.key]?.assumed === 'deciding'
  const isObscure = ({ key, subItemsList = [] }: Item) => {
    const decisive = subItemsList.filter(column => isDeciding(column, columnsOf(sheet.fields, key)))
    return decisive.length > 0 && decisive.every(({ absent }) => absent)
  }
  if (sheet.items.some(item => isMeant(item) && isObscure(item))) return true
  const deciding = sheet.items.filter(item => isDeciding(item, sheet.fields))
  if (deciding.some(({ money }) => !money) && deciding.every(item => item.absent || lacksColumns(item))) return true
  const telling = sheet.items.filter(item => !isHead(item))
  const shown = onScreen(page, telling)
  if (!deciding.some(holdsAmount)) return !shown.some(({ isOwn }) => isOwn)
  // Another amount may stand in for the assumed one, but not a 0: that is also the sum of nothing.
  const asAssumed = onScreen(page, deciding).some(({ money, value }) => money && value)
  return !asAssumed && !shown.some(({ money, value }) => money && num(value))
}
