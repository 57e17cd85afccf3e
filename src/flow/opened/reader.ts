import type { FormPage } from './form-page'
import { withId } from '../sending/readings'
import type { Values } from './sheet'

/**
 * The opening prepares a request for its approver: it fills defaults, and enters him as the one who handles it.
 * To somebody who only reads, that would look as if it were stored, so it is taken back. What rules show or work out stays.
 */
export function dropProposals({ sheet, opened, originalFormData, around }: FormPage) {
  const isReader = (value: unknown) => !!value && value === around.userInfo.id
  function restore(record: Values, stored: Values, path = '') {
    for (const key of Object.keys(stored).filter(key => path + key in opened.defaults || isReader(record[key])))
      for (const name of [key, `${key}_name`]) if (name in stored) record[name] = stored[name]
  }
  restore(sheet.formData, originalFormData)
  for (const table of sheet.tables) {
    for (const row of sheet.rows(table)) if (row.id) restore(row, withId(originalFormData[table], row.id) ?? {}, `${table}.`)
    for (const row of sheet.rows(table).filter(row => !row.id && Object.values(row).some(isReader))) sheet.remove(table, row)
  }
}
