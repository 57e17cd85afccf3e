import type { FormPage } from './form-page'
import type { Item } from '../definition/items'
import { lacksColumns } from '../definition/outline'
import { num } from '../definition/values'

type Page = Pick<FormPage, 'opened' | 'sheet' | 'originalFormData' | 'entries'>

/** The fields and cells on the screen, each with its value; `isOwn` says that the request brought one, or its row, or that somebody entered it. */
function onScreen(page: Page, items = page.sheet.items, values = page.sheet.formData): (Item & { value: string; isOwn: boolean })[] {
  const { sheet, originalFormData, entries } = page
  const isOwn = ({ key }: Item) =>
    !!(values === sheet.formData ? originalFormData[key] : values.id) || (!!values[key] && entries.after(0, values, key))
  return items
    .filter(item => sheet.draws(item) && item.type !== 'singleRow')
    .flatMap(item =>
      item.type === 'table'
        ? sheet.rows(item.key).flatMap(row => onScreen(page, sheet.cells(item.key, row), row))
        : { ...item, value: values[item.key], isOwn: isOwn(item) },
    )
}

const isMeant = ({ isHidden, absent }: Item) => !isHidden || absent === 'missed'
const holdsAmount = (item: Item): boolean => !!item.money || !!item.subItemsList?.some(column => isMeant(column) && holdsAmount(column))

/**
 * An outline that got nothing of what a decision rests on, that is about an amount and shows none, or that has nothing to show
 * but what its rules wrote, such as today's date.
 */
export function isUnseen(page: Page): boolean {
  const { opened, sheet } = page
  if (!opened.outline) return false
  const deciding = sheet.items.filter(item => sheet.fields[item.key]?.assumed === 'deciding' && isMeant(item))
  if (deciding.some(({ money }) => !money) && deciding.every(item => item.absent || lacksColumns(item))) return true
  const shown = onScreen(page)
  if (!deciding.some(holdsAmount)) return !shown.some(({ isOwn }) => isOwn)
  // Another amount may stand in for the assumed one, but not a 0: that is also the sum of nothing.
  const asAssumed = onScreen(page, deciding).some(({ money, value }) => money && value)
  return !asAssumed && !shown.some(({ money, value }) => money && num(value))
}
