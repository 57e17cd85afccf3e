import { defineForm, field } from '@/flow'

/** Asks whoever booked a meeting room to give it up. */
export default defineForm('uf_releaseroom', {
  mbdate: field.date('开始日期'),
  medate: field.date('结束日期'),
  flowno: field.record('会议编号', '8a8acee26e81d110016e86af0e3f66b1'),
  mloc: field.record('会议地点', '402881823197b2ce0131989fad4f1066'),
  moriginalsponsor: field.person('原发起人'),
  mname: field.text('会议名称'),
  spontime: field.date('申请时间'),
  appliman: field.person('申请人'),
  spondept: field.department('发起部门'),
  agree: field.select('原组织者是否同意', '8a8acee26e81d110016e823d838605ce'),
  remarks: field.longText('备注'),
}).workflow('8a8acee26e81d110016e8243df2209c9', '会议室释放流程', {
  '8a8acee26e81d110016e8293d15d21c4': {},
  '8a8acee26e81d110016e826f22901844': { edit: ['mloc', 'agree!', 'remarks'] },
})
