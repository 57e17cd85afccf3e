import { defineForm, field } from '@/flow'

/** Registers the award of a team that won a sales contest. */
export default defineForm('uf_pkteam', {
  title: field.text('标题'),
  reqname: field.person('填报人'),
  reqno: field.text('编号'),
  reqdate: field.date('填报日期'),
  recenter: field.department('奖励中心'),
  reqdept: field.department('填报部门'),
  region: field.department('奖励大区'),
  province: field.department('奖励省区'),
  area: field.text('奖励区域'),
  personal: field.person('领取人'),
  reward: field.select('奖励对象', '8a8ad02053cb3d5c01540ee32d757530'),
  prize: field.money('奖励金额'),
  fafang: field.select('发放形式', '8a8ad02053cb3d5c01540ee412b67589'),
  jianglixm: field.text('奖励项目'),
  remark: field.longText('备注'),
}).workflow('8a8ad09453d06acb01542830a3da6f5c', 'PK团队奖登记流程', {
  '8a8ad09453d06acb01542846d88b6fc2': {},
  '8a8ad09453d06acb015428476aa96fd1': { hide: ['title'] },
})
