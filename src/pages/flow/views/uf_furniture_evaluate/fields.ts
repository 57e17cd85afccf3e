import { defineForm, field, keysOf, type PageOf } from '@/flow'
import { uf_gcxmzb, visitContent } from '../shared/dealerAssessments'
import { lists } from '../shared/ids'
import type * as lookups from './lookups.server'

// What the single values stand for is not known; they go by their places.
const ruralFields = {
  xzgcvalue1: field.text('美丽乡村评估第一项'),
  xzgcvalue2: field.text('美丽乡村评估第二项'),
  xzgcvalue3: field.text('美丽乡村评估第三项'),
  xzgcvalue4: field.text('美丽乡村评估第四项'),
  xzgcvalue5: field.text('美丽乡村评估第五项'),
  xzgcvalue6: field.text('美丽乡村评估第六项'),
  xzgcvalue7: field.text('美丽乡村评估第七项'),
}
const projectFields = {
  gcvalue1: field.text('工程评估第一项'),
  gcvalue2: field.text('工程评估第二项'),
  gcvalue3: field.text('工程评估第三项'),
  gcvalue4: field.text('工程评估第四项'),
  gcvalue5: field.text('工程评估第五项'),
  gcvalue6: field.text('工程评估第六项'),
  gcvalue7: field.text('工程评估第七项'),
  gcvalue8: field.text('工程评估第八项'),
}
export const ruralValues = keysOf(ruralFields)
export const projectValues = keysOf(projectFields)

export const evaluation = defineForm('uf_furniture_evaluate', {
  title: field.text('标题'),
  custname: field.customer('客户名称'),
  createdept: field.department('创建部门'),
  pcck: field.select('联系信息'),
  typeid: field.select('申请类型'),
  iftowncust: field.yesNo('是否美丽乡村客户'),
  province: field.select('省份', lists.areas),
  citytype: field.select('所属城市', lists.areas),
  city: field.select('经营城市', lists.areas),
  ...ruralFields,
  ...projectFields,
  xymdpgyj: field.longText('现有门店评估意见'),
  xszclpgyj: field.longText('行驶证车辆评估意见'),
  khtdpgyj: field.longText('客户团队评估意见'),
  fbzgpgyj: field.longText('分部主管评估意见'),
  sqpgyj: field.longText('省区经理评估意见'),
  branchpg: field.longText('城市经理评估'),
  regionpg: field.longText('省区经理评估'),
  uf_gcxmzb,
  uf_furniture_mlxc_fbzg: field.table('美丽乡村分部主管拜访表', visitContent),
  uf_furniture_mlxc_sqjl: field.table('美丽乡村省区经理拜访表', visitContent),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof evaluation>
