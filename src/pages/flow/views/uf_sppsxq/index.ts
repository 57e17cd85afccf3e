import { defineForm, field } from '@/flow'

/** Asks for a video to be shot or produced. */
export default defineForm('uf_sppsxq', {
  xmname: field.text('项目名称'),
  flowno: field.text('流程单号'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  reqdept2: field.department('二级部门'),
  xmlevel: field.select('项目等级', '8a8acee27cfe10c6017cfe1c244805d3'),
  xmhqr: field.people('项目会签人'),
  spxffate: field.date('视频宣发时间'),
  spys: field.money('视频预算'),
  tfqd: field.text('投放渠道'),
  sptype: field.select('视频类别', '8a8acee27d028c02017d0399e15d2522'),
  relateflow: field.request('相关流程', { hint: '备注：内部留言或方案报批流程' }),
  fujian: field.files('附件'),
}).workflow('8a8acee27d028c02017d035f8cda1b5f', '视频拍摄/制作需求单', {
  '8a8acee27d028c02017d036099c51b79': {},
  '8a8acee27d028c02017d0360badc1b88': {},
})
