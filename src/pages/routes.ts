import { type Component, h } from 'vue'
import WithUser from '@/components/loaded/WithUser.vue'
import { useUser } from '@/store/user'

/**
 * The app starts on one of these, and whoever signs out without a connection finds them, too. The tables of all pages and of all forms grow
 * with the app: the start waits for neither.
 */
const first = import.meta.glob<Component>(['./login/login.vue', './index/index.vue'], { import: 'default', eager: true })
const formRoute = /^pages\/flow\/views\/([^/]+)\/w_([^/]+)$/

async function loadFile(route: string): Promise<Component | undefined> {
  const [, directory, workflowid] = formRoute.exec(route) ?? []
  if (directory) {
    const { findForm } = await import('./flow/forms')
    if (!(await findForm(directory))?.hasWorkflow(workflowid!)) return
  }
  const file = directory ? './flow/form.vue' : `${route.replace(/^pages\//, './')}.vue`
  return first[file] ?? (await import('./pageFiles')).files[file]?.()
}

/** These need nothing of the user's record, and he must be able to sign out. */
const withoutUser = /^pages\/(login\/.+|common\/.+|index\/index|workArea\/workArea|my\/my|my\/set\/mySetting)$/

export async function loadPage(route: string): Promise<Component | undefined> {
  const content = await loadFile(route)
  return content && useUser().unknown && !withoutUser.test(route) ? () => h(WithUser, { content }) : content
}
