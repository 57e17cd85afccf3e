import { existsSync, readdirSync } from 'node:fs'
import { join } from 'node:path'

export const views = join(import.meta.dirname, '../src/pages/flow/views')

/** The folders that `FORMS=uf_a,uf_b` names; none when all are meant. */
export const chosenForms = () => process.env.FORMS?.split(',').filter(Boolean) ?? []

/** The folders of the chosen forms, or of all; `FORMS=none` is for tests that bring their own. */
export function formFolders() {
  if (process.env.FORMS === 'none') return []
  const isForm = name => existsSync(`${views}/${name}/index.ts`)
  const chosen = chosenForms()
  const unknown = chosen.filter(name => !existsSync(`${views}/${name}`))
  if (unknown.length) throw new Error(`没有表单 ${unknown.join()}`)
  return [...new Set(chosen.length ? chosen : readdirSync(views))].filter(isForm).toSorted((a, b) => (a < b ? -1 : 1))
}
