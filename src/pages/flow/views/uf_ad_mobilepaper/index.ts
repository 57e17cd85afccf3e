import { defineForm, field } from '@/flow'

/** Asks to send a text message, or to put news on the website. */
export default defineForm('uf_ad_mobilepaper', {
  title: field.text('标题'),
  reqman: field.person('申请人'),
  flowno: field.text('流程编号'),
  reqdept: field.department('申请部门'),
  reqdate: field.date('申请日期'),
  orgid: field.department('单位'),
  centerorg: field.centre('所属中心'),
  dept2end: field.department('二级部门'),
  higherlevel: field.integer('上级安全级别'),
  sendtime: field.dateTime('发送时间'),
  sendtype: field.select('发送类型', '8a8ad0a0390e430401392511a14d0699'),
  dxlx: field.select('短信类型', '8a8ad0a039b8615c0139d3465c1021c0'),
  gwxwdj: field.select('官网新闻等级', '8a8ad0a039b8615c0139d346fb9c21c5'),
  reason: field.longText('申请事由'),
  sendarea: field.longText('发送范围'),
  content: field.richText('发送内容'),
  files: field.files('相关附件'),
}).workflow('8a8ad0a0390e430401392543eb820835', '短信/官网新闻信息发布流程', {
  '8a8ad0a0390e4304013925427e840824': { hide: ['orgid', 'centerorg', 'dept2end', 'higherlevel'] },
})
