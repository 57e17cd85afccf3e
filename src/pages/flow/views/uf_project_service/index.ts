import { defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const service = defineForm('uf_project_service', {
  applyno: field.text('申请单号'),
  applier: field.person('申请人'),
  linkytbapply: field.request('关联项目服务申请'),
  areamanage: field.person('区域经理'),
  projectname: field.record('项目名称'),
  projectno: field.record('项目编号'),
  secondarysteel: field.text('辅助钢材'),
  auxiliary: field.text('辅材'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof service>

const takenOver = ['areamanage', 'applyno', 'projectname', 'projectno', 'auxiliary'] as const

/** What a request arrives with may have been corrected since it was linked, and stays. */
async function watchLinkytbapply({ formData, find, fill, opening }: Page) {
  if (opening && takenOver.some(key => formData[key])) return
  fill(await onAnyFailure(find.serviceApplication(formData.linkytbapply), []))
}

const application = { hide: ['linkytbapply', 'areamanage', 'projectno', 'auxiliary'] } as const

/** Asks for service on a project's site. */
export default service.workflow('8a8ad0de65a6e4be0165a8075ccd48b9', '项目服务申请', {
  '8a8ad0de65a6e4be0165a808784948d5': application,
  '8a8ad0de65a6e4be0165a82533d25b25': application,
  '8a8ad0de65a6e4be0165a828ac985b52': application,
  '8a8ad0de65a6e4be0165a8292aad5b67': application,
  '8a8ad0de65a6e4be0165a82da7495c42': application,
  '8a8ad0de65a6e4be0165a82faf445cbb': application,
  'linked-application': { hide: ['secondarysteel'], edit: ['linkytbapply'], watchers: { linkytbapply: watchLinkytbapply } },
})
