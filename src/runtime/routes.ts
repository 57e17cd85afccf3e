import type { Component } from 'vue'
import { findForm } from '@/pages/flow/forms'

type Module = { default: Component }
/** A page's file path is its route; what pages are made of stands in folders named `parts`. */
const files = import.meta.glob<Module>(['/src/pages/**/*.vue', '!/src/pages/**/parts/**'])
const formRoute = /^pages\/flow\/views\/([^/]+)\/w_([^/]+)$/

/** The page of a route, loaded when it is first needed; nothing when there is none. */
export async function findPage(route: string): Promise<Component | undefined> {
  const [, directory, workflowid] = formRoute.exec(route) ?? []
  if (directory && !(await findForm(directory))?.hasWorkflow(workflowid!)) return
  return (await files[`/src/${directory ? 'pages/flow/form' : route}.vue`]?.())?.default
}
