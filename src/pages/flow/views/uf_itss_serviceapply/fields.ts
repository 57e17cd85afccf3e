import { assumed, beside, defineForm, field, type Layout, type PageOf } from '@/flow'
import { catalogueEntry } from '../shared/serviceCatalogue'
import type * as lookups from './lookups.server'
import { developmentType, dissatisfied, level, serviceDetails, serviceType } from './options'

export const service = defineForm('uf_itss_serviceapply', {
  // Without its own number the outline would take `lcbh`, that of another request, for it.
  ...assumed({ flowno: field.text('单号'), description: field.longText('服务描述') }),
  ...catalogueEntry,
  servicetype: field.select('服务类型', beside(serviceType.development)),
  servicetypedetail: field.select('服务类型明细', serviceDetails),
  approvallevel: field.select('审批级别', beside(level.afterAcceptance)),
  servicestatu: field.select('服务状态'),
  acceptman: field.person('受理人'),
  dealman: field.person('处理人'),
  accepttime: field.dateTime('受理时间'),
  resolvetime: field.dateTime('解决时间'),
  arrivetestdate: field.dateTime('到达测试时间'),
  arrivezxdate: field.dateTime('到达执行时间'),
  arriveywzxdate: field.dateTime('到达运维执行时间'),
  ismodule: field.yesNo('是否本模块问题'),
  priority: field.select('优先级'),
  problemeva: field.longText('问题评估'),
  lcbh: field.text('流程编号'),
  isapproval: field.yesNo('是否需要审批'),
  ywlb: field.select('业务类别'),
  developtype: field.select('开发类型', beside(developmentType.first)),
  developtypedel: field.select('开发类型明细'),
  developtypedel2: field.select('开发类型细项'),
  suppliercode: field.text('供应商编码'),
  iswb: field.yesNo('是否外包'),
  zddevelop: field.person('指定开发人员'),
  xqnyd: field.select('需求难易度'),
  yjstartdate: field.date('预计开始日期'),
  yjenddate: field.date('预计结束日期'),
  ywcsfile: field.files('业务测试文档'),
  userfile: field.files('用户手册'),
  isyth: field.yesNo('是否涉及一体化'),
  ythfile: field.files('一体化文件'),
  iscode: field.yesNo('是否涉及代码'),
  filepublic: field.files('发布文件'),
  coreprocess: field.records('涉及流程'),
  iscoreprocess: field.yesNo('是否核心流程'),
  iscompany: field.yesNo('是否公司级流程'),
  satisfydegree: field.select('满意度', beside(dissatisfied[0])),
  reason: field.longText('不满意原因'),
})
  .outline()
  .asks<typeof lookups>()

export type Page = PageOf<typeof service>
export type Node = Layout<typeof service.fields, typeof lookups>
export type Keys = readonly (keyof typeof service.fields)[]
