import { defineForm, field, fillAnew, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const service = defineForm('uf_linked_service', {
  applyno: field.text('申请单号'),
  linkytbapply: field.request('关联项目服务申请'),
  areamanage: field.person('区域经理'),
  projectname: field.record('项目名称'),
  projectno: field.record('项目编号'),
  auxiliary: field.text('辅材'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof service>

const takenOver = ['areamanage', 'applyno', 'projectname', 'projectno', 'auxiliary'] as const

async function watchLinkytbapply(page: Page) {
  const { formData, opening, find } = page
  const { linkytbapply } = formData
  // Without an application, the applicant has named the project himself.
  if (opening && !linkytbapply) return
  await fillAnew(page, takenOver, linkytbapply && find.serviceApplication(linkytbapply), formData)
}

/** Follows an application for service on a project's site, and takes over its project and manager. */
export default service.provisional().workflow('linked-service', '项目服务跟进', {
  'linked-application': { task: '选择关联的项目服务申请', edit: ['linkytbapply'], watchers: { linkytbapply: watchLinkytbapply } },
})
