import { defineForm, field } from '@/flow'

/** An air ticket abroad. */
export default defineForm('uf_ticket_check', {
  flowno: field.text('流程编号'),
  reman: field.person('申请人'),
  redate: field.date('申请日期'),
  dept: field.department('申请人部门'),
  post: field.post('岗位'),
  departure: field.text('出发地'),
  termini: field.text('目的地'),
  flightdate: field.date('航班日期'),
  flighttime: field.time('航班时间'),
  flightcom: field.text('航班公司'),
  price: field.money('机票价格'),
  fate: field.integer('提前申请天数'),
  summary: field.longText('摘要说明'),
}).workflow('8a8ad0f86460b931016462adafcb00e8', '境外机票申请流程', { '8a8ad0f86460b931016462abb0fc00c6': {} })
