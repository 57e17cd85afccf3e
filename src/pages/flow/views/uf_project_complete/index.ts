import { askAnew, assumed, defineForm, field, fillAnew, num, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

// That these columns belong to this table is not confirmed: only its name says so.
const completion = defineForm(
  'uf_project_complete',
  assumed({
    title: field.text('标题'),
    flag: field.text('项目来源'),
    projectno: field.text('项目编号'),
    customercode: field.text('客户编号'),
  }),
)
  .outline({ project: field.record('项目名称'), customer: field.record('客户名称') })
  .asks<typeof lookups>()
type Page = PageOf<typeof completion>

/** What `flag` says of `project`. The number of a programme is assumed. */
const [programme, filed] = [1, 2]

/** What the server does not tell stays as it is stored, unless that may be of another project. */
async function nameProject(page: Page) {
  const { formData, find, fill } = page
  const kind = num(formData.flag)
  if (kind !== filed && kind !== programme) return
  const [projects, customers] = kind === filed ? [find.filedProject, find.filedCustomer] : [find.programme, find.programmeCustomer]
  const [[project] = []] = await Promise.all([
    askAnew(page, ['projectno', 'title'], onAnyFailure(projects(formData.project), undefined), formData),
    fillAnew(page, ['customer', 'customercode'], onAnyFailure(customers(formData.project), undefined), formData),
  ])
  if (project) fill({ projectno: project.projectno, title: `项目完工确认流程-${project.name}` })
}

/** Confirms that a project is finished. */
export default completion.workflow('8a8ad09447aec4a601483f9376a32f25', '项目完工确认流程', {
  '*': { hide: ['flag'] },
  any: {},
  'project-and-customer': { task: '带出项目和客户名称', doAfterGetData: nameProject },
})
