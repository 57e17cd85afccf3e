import { date, dateTime, defineForm, department, files, number, person, record, text } from '@/flow'

export default defineForm('uf_wgz_dqyq', {
  flowno: text('编号'),
  sqrq: date('申请日期'),
  reman: person('发起人'),
  redept: department('发起人部门'),
  glxmht: record('关联项目合同', '8a8acee26b2b5c50016b404633a46f38'),
  xmbh: text('项目编号'),
  jfmc: text('甲方名称'),
  htje: number('合同金额'),
  yxqstr: date('有效期起'),
  yxqend: date('有效期止'),
  wcjyd: text('外出经营地'),
  dqqtxsj: dateTime('到期前提醒时间'),
  yqrq: date('延期日期'),
  hxrq: date('核销日期'),
  fj1: files('附件'),
  isflag: text('是否防水'),
})
  .workflow('8a8acee26be3f462016bf3133ff929f0', '外管证到期延期', {
    '8a8acee26be3f462016bf31b35bd2a34': { hide: ['dqqtxsj', 'isflag'] },
  })
  .workflow('8a8acee272bc8d810172bca217b304b3', '上海防水外管证到期延期列表', {
    '8a8acee272bc8d810172bca3561304d3': {},
  })
