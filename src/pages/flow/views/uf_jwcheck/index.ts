import { defineForm, field } from '@/flow'

/** The inspector's check of the guards' work record. */
export default defineForm('uf_jwcheck', {
  fillman: field.person('填报人'),
  filldate: field.date('填报日期'),
  jdcontent: field.longText('警卫组相关工作事项'),
  othercontent: field.longText('其他临时交办事务'),
  gzzj: field.longText('工作总结和建议'),
  attach1: field.files('相关照片'),
  checkresult: field.longText('检查结果(检核人填写)'),
  bhgxs: field.text('不合格项数(检核人填写)'),
  attach2: field.files('不合格项照片(检核人填写)'),
}).workflow('8a8ad0944fd5406a014fdde72bb24f28', '警卫组工作记录检核流程', {
  '8a8ad0944fd5406a014fdde362c34e8f': { edit: ['checkresult!', 'bhgxs'] },
  '8a8ad0944fd5406a014fdde3d67c4e99': {},
})
