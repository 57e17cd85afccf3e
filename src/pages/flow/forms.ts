import { loadParts } from '@/components/validate-form/parts'
import type { Form } from '@/flow'

const folders = import.meta.glob<{ default: Form<any, any> }>('./views/*/index.ts')

/** The form of a folder with all that draws it, loaded when it is first needed: nobody approves a form of which a part is missing. */
export async function findForm(directory: string): Promise<Form<any, any> | undefined> {
  const load = folders[`./views/${directory}/index.ts`]
  if (!load) return
  const [form] = await Promise.all([load(), loadParts()])
  return form.default
}
