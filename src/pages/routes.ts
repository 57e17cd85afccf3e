import type { Component } from 'vue'

type Module = { default: Component }
/** A page's file path is its route; what pages are made of stands in folders named `parts`. */
const files = import.meta.glob<Module>(['/src/pages/**/*.vue', '!/src/pages/**/parts/**'])
const formRoute = /^pages\/flow\/views\/([^/]+)\/w_([^/]+)$/

export async function loadPage(route: string): Promise<Component | undefined> {
  const [, directory, workflowid] = formRoute.exec(route) ?? []
  if (directory) {
    // The table of the folders grows with the forms: signing in does not wait for it.
    const { findForm } = await import('./flow/forms')
    if (!(await findForm(directory))?.hasWorkflow(workflowid!)) return
  }
  return (await files[`/src/${directory ? 'pages/flow/form' : route}.vue`]?.())?.default
}
