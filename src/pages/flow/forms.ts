import type { Form } from '@/flow'

const folders = import.meta.glob<{ default: Form<any, any> }>('./views/*/index.ts')

/** The form of a folder, loaded when it is first needed. */
export const findForm = async (directory: string): Promise<Form<any, any> | undefined> =>
  (await folders[`./views/${directory}/index.ts`]?.())?.default
