import { defineForm, field } from '@/flow'

/** Lets visitors in at the gate. */
export default defineForm('uf_ac_wlryjrd', {
  title: field.text('标题'),
  reqman: field.person('申请人'),
  flowno: field.text('编号'),
  reqdept: field.department('申请部门'),
  reqdate: field.date('申请时间'),
  sqlx: field.select('申请类型', '8a8ad0a0390e430401392e201c5e336a'),
  lfrs: field.integer('来访人数'),
  wlrywxm: field.longText('外来人员单位/姓名'),
  yjdfsj: field.dateTime('预计到访时间'),
  sqsy: field.longText('申请事由'),
  idcardname: field.text('身份证姓名'),
  idcardno: field.text('身份证号码'),
  zjlx: field.select('来宾卡类型', '8a8ad0a03ab1412f013ab5ddb8382493'),
  zrhm: field.text('来宾卡号码'),
}).workflow('8a8ad0a0390e430401392e3aff3e3490', '外来人员进门申请', {
  '8a8ad0a0390e430401392e4ff2c4352b': {},
})
