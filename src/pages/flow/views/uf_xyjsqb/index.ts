import { defineForm, field } from '@/flow'
import { recruitmentSeries, timeSlots } from '@/config/talks'

/** Books a talk with a tutor in the staff pavilion. */
export default defineForm('uf_xyjsqb', {
  sqr: field.person('申请人'),
  gender: field.select('申请人性别', '402881e90cba854b010cba9c4f56000b'),
  yjbm: field.department('申请人一级部门'),
  sqgw: field.post('申请人岗位'),
  byxx: field.text('申请人毕业院校'),
  sqrxl: field.select('申请人学历', '402881ec0cbb8cc8010cbbdc749a0009'),
  sqrjg: field.text('申请人籍贯'),
  rzsj: field.date('入职时间'),
  tbrq: field.date('填报日期'),
  uf_xyjsqzb: field.table('絮语间预约申请申请子表', {
    syr: field.person('使用人'),
    yyrq: field.date('预约日期'),
    yysj: field.select('预约时间', timeSlots),
    yydx: field.select('预约对象', '8a8acee27f53b720017fb0ab6a060522'),
    xzxl: field.select('校招序列', recruitmentSeries),
  }),
}).workflow('8a8acee27f53b720017faa65d6ba4b62', '蓝亭预约申请流程', {
  '8a8acee27f53b720017faa7c0f7116e5': { defaults: { tbrq: 'currentDate' } },
  '8a8acee27f53b720017faa7e1095270a': {},
  '8a8acee27f53b720017faa8510c55ae3': {},
  '8a8acee27f53b720017fb0bf00a305cf': {},
  '8a8acee27f53b720017fb1250a9b0a20': {},
  '8a8acee27f53b720017fb1257d990a2f': {},
  '8a8acee27fb3028e017fb4749fd8068e': {},
})
