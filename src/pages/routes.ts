import type { Component } from 'vue'

/** The app starts on one of these. The tables of all pages and of all forms grow with the app: the start waits for neither. */
const first = import.meta.glob<Component>(['./login/login.vue', './index/index.vue'], { import: 'default' })
const formRoute = /^pages\/flow\/views\/([^/]+)\/w_([^/]+)$/

export async function loadPage(route: string): Promise<Component | undefined> {
  const [, directory, workflowid] = formRoute.exec(route) ?? []
  if (directory) {
    const { findForm } = await import('./flow/forms')
    if (!(await findForm(directory))?.hasWorkflow(workflowid!)) return
  }
  const file = directory ? './flow/form.vue' : `${route.replace(/^pages\//, './')}.vue`
  return (first[file] ?? (await import('./pageFiles')).files[file])?.()
}
