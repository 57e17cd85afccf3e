import { defineForm, field } from '@/flow'
import { factoryType } from '../shared/production'

/** Ships an order in several parts, or on a truck of its own. */
export default defineForm('uf_cdhzc', {
  biaoti: field.text('标题'),
  reqdept: field.department('申请部门'),
  reqman: field.person('申请人'),
  orgion: field.department('省区'),
  sapno: field.text('sap订单号'),
  reqdate: field.date('申请时间'),
  zcfy: field.select('专车费用归属', '8a8acee26cb54817016cd0b8dc0c1fe1'),
  factotype: factoryType('工厂类型'),
  cdhzc: field.select('拆单或专车', '8a8acee26cb54817016cd0bd2e3f206f'),
  custid: field.record('客户', '8a8ad0a03a85e54c013a8692947c0afb'),
  orderweight: field.number('订单吨位'),
  addcost: { ...field.integer('预计增加费用'), money: true },
  neirong: field.richText('内容及说明'),
  fujian: field.files('附件'),
}).workflow('8a8acee26cb54817016cd1bd5563327e', '拆单及专车发货申请审批', {
  '8a8acee26cb54817016cd1b801c93203': { hide: ['orgion'], edit: ['orderweight', 'addcost'] },
})
