import { defineForm, field } from '@/flow'

/** Extends the out-of-area tax certificate of a project contract. */
export default defineForm('uf_wgz_dqyq', {
  flowno: field.text('编号'),
  sqrq: field.date('申请日期'),
  reman: field.person('发起人'),
  redept: field.department('发起人部门'),
  glxmht: field.record('关联项目合同', '8a8acee26b2b5c50016b404633a46f38'),
  xmbh: field.text('项目编号'),
  jfmc: field.text('甲方名称'),
  htje: field.money('合同金额'),
  yxqstr: field.date('有效期起'),
  yxqend: field.date('有效期止'),
  wcjyd: field.text('外出经营地'),
  dqqtxsj: field.dateTime('到期前提醒时间'),
  yqrq: field.date('延期日期'),
  hxrq: field.date('核销日期'),
  fj1: field.files('附件'),
  isflag: field.text('是否防水'),
})
  .workflow('8a8acee26be3f462016bf3133ff929f0', '外管证到期延期', {
    '8a8acee26be3f462016bf31b35bd2a34': { hide: ['dqqtxsj', 'isflag'] },
  })
  .workflow('8a8acee272bc8d810172bca217b304b3', '上海防水外管证到期延期列表', {
    '8a8acee272bc8d810172bca3561304d3': {},
  })
