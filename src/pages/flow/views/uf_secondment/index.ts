import { defineForm, field } from '@/flow'
import { requestState } from '../shared/production'

const workshops = '8a8ad094412e6a3301413f6e51652a4a'

/** Lends people of one workshop to another. */
export default defineForm('uf_secondment', {
  flowno: field.text('编号'),
  appdate: field.date('申请日期'),
  appdept: field.department('申请部门'),
  appman: field.person('申请人'),
  sedept: field.select('派出车间', workshops),
  empdept: field.select('用工车间', workshops),
  status: requestState,
  uf_secondment_sub: field.table('内部借调申请-子表', {
    pid: field.text('序号'),
    sedate: field.date('借调日期'),
    sesubject: field.longText('借调事由'),
    senum: field.text('借调人数'),
    sehours: field.text('借调总工时'),
  }),
}).workflow('8a8ad0944143774401414855580f0d90', '内部借调申请流程', {
  '8a8ad094414377440141484b1b650d74': {},
  '8a8ad094414377440141484a77360d66': {},
})
