import { field } from '@/flow'

/** Who brings an improvement topic forward, and where he works. */
export const topicApplicant = {
  applyman: field.person('申请人'),
  factory: field.select('所属工厂', '8a8acee271121fea0171197cc3a95b76'),
  firstdept: field.department('一级部门'),
  dept: field.department('二级部门'),
}
