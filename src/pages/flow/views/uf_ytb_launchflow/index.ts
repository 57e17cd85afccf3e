import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Releases an integrated board for sale to customers, divisions and provinces, or blocks it. */
export default defineForm('uf_ytb_launchflow', {
  title: field.text('标题'),
  cpno: field.text('申请编号'),
  creater: field.person('申请人'),
  orgid: field.department('申请部门'),
  createdate: field.date('申请日期'),
  stockno: field.record('存货代码', '8a8ace556cb30b5f016cb335a672031a'),
  sellflag: field.select('可售禁标志', '8a8ad0a03c0a74da013c0ea6ee670dbe'),
  col1: field.richText('备注'),
  uf_ytb_launchflowsub: field.table('一体板全品类投放从表', {
    customerid: field.record('客户', '8a8ace556b07c19f016b07fb32c500bc'),
    depart: field.record('事业部', pickers.division),
    provice: field.record('区域-省份', '8a8ad0a03b891d51013b973421a147fb'),
  }),
}).workflow('8a8ace556afde4e1016afec111290363', '一体板产品投放流程', {
  '8a8ace556afde4e1016afec7d826037a': { edit: ['creater', 'createdate'] },
  '8a8ace556afde4e1016afec813d80386': {},
})
