import { type Component, h } from 'vue'
import WithUser from '@/components/loaded/WithUser.vue'
import { tabRoutes } from '@/runtime/stack'
import { useUser } from '@/store/user'

/** The app starts on one of these. The tables of all pages and of all forms grow with the app: the start waits for neither. */
const first = import.meta.glob<Component>(['./login/login.vue', './index/index.vue'], { import: 'default' })
const formRoute = /^pages\/flow\/views\/([^/]+)\/w_([^/]+)$/

async function loadFile(route: string): Promise<Component | undefined> {
  const [, directory, workflowid] = formRoute.exec(route) ?? []
  if (directory) {
    const { findForm } = await import('./flow/forms')
    if (!(await findForm(directory))?.hasWorkflow(workflowid!)) return
  }
  const file = directory ? './flow/form.vue' : `${route.replace(/^pages\//, './')}.vue`
  return (first[file] ?? (await import('./pageFiles')).files[file])?.()
}

/** These do nothing in the user's name, and he must be able to sign out. */
const worksWithoutUser = (route: string) => tabRoutes.includes(route) || /^pages\/(login\/|common\/|my\/set\/mySetting$)/.test(route)

export async function loadPage(route: string): Promise<Component | undefined> {
  const content = await loadFile(route)
  return content && useUser().unknown && !worksWithoutUser(route) ? () => h(WithUser, { content }) : content
}
