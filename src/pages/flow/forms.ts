import type { Component } from 'vue'
import { loadParts } from '@/components/validate-form/parts'
import type { Form } from '@/flow'

const folders = import.meta.glob<{ default: Form<any, any> }>('./views/*/index.ts')
const views = import.meta.glob<Component>('./views/*/parts/View.vue', { import: 'default' })

/** What the forms that were found draw in their own way, by folder. */
export const ownViews = new Map<string, Component | undefined>()

/** The form of a folder with all that draws it, loaded when it is first needed: nobody approves a form of which a part is missing. */
export async function findForm(directory: string): Promise<Form<any, any> | undefined> {
  const load = folders[`./views/${directory}/index.ts`]
  if (!load) return
  const [form, view] = await Promise.all([load(), views[`./views/${directory}/parts/View.vue`]?.(), loadParts()])
  ownViews.set(directory, view)
  return form.default
}
