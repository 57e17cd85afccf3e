import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** An employee claims a mobile phone plan. */
export default defineForm('uf_yxrylqsj', {
  biaoti: field.text('标题'),
  flowo: field.text('单号'),
  sqr: field.person('申请人'),
  bumen: field.department('所属部门'),
  ejbumen: field.department('二级部门'),
  sfzhm: field.text('身份证号码'),
  sqriqi: field.date('申请日期'),
  gangwei: field.text('申请人岗位名称'),
  zhiji: field.select('申请人职级', lists.ranks),
  rzshijian: field.date('入职时间'),
  xyxshijian: field.date('下一线市场时间'),
  jljystc: field.select('手机套餐', '8a8ad094581fd5b40158ae13b4241beb'),
  jljystcr: field.text('手机套餐内容'),
  lqsjhm: field.text('领取手机号码'),
  lxtel: field.text('联系电话'),
  qsaddress: field.longText('签收地址'),
  fujian: field.files('附件'),
}).workflow('8a8ad020582cd89d0158aed0a15a6a67', '领取话费套餐申请流程', {
  '8a8ad099635e45dd0163afa6c72e33f8': {},
  '8a8ad099635e45dd0163afa71c05340f': {},
  '8a8ad0b363a512dd0163c842199742a7': { edit: ['lqsjhm!'] },
})
