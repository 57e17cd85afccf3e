import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Plans the renewal of a dealer's contract from last year's sales. */
export default defineForm('uf_xqgh', {
  bianhao: field.text('申请单号'),
  appdate: field.date('申请日期'),
  applier: field.person('申请人'),
  bigregion: field.department('大区'),
  region: field.department('省区'),
  branch: field.department('分部'),
  appdept: field.department('申请部门'),
  lctype: field.select('申请类型', '8a8acee270432fdf0170562f517a771c'),
  custname: field.customer('客户名称'),
  custid: field.text('客户编号'),
  dcxl: field.money('上一年达成销量(万元)'),
  sxdj: field.select('客户等级', lists.customerLevels),
  year: field.select('目标年份', '2c91a0302bbcd476012c0c330b2336e9'),
  hetl: field.money('年度合同目标量(万元)'),
  memo: field.longText('备注'),
}).workflow('8a8acee270432fdf017056350545779e', '经销合同续签规划申请', {
  '8a8acee270432fdf0170562e193d76cf': {},
  '8a8acee270432fdf0170562ceaa176b1': {},
})
