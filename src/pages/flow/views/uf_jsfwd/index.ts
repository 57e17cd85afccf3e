import { defineForm, field, showBy } from '@/flow'

export const services = {
  complaint: '8a8acee2719a9c3801719c6a640c3484',
  guidance: '8a8acee2719a9c3801719c6a640c3485',
  training: '8a8acee2719a9c3801719c6a640c3486',
  samples: '8a8acee2719a9c3801719c6a640c3487',
  event: '8a8acee2719a9c3801719c6a640c3488',
  briefing: '8a8acee2719a9c3801719c6a640c3489',
}

const showService = showBy('fwlx', {
  [services.complaint]: ['cplx', 'tsbb', 'bibing', 'mingc', 'cpph', 'clfs'],
  [services.guidance]: ['zdcp', 'zddx', 'zdxc', 'zdys'],
  [services.training]: ['pxcplx', 'pxsc', 'pxdx', 'pxxc', 'renshu', 'neir', 'hgl'],
  [services.samples]: ['xcplx', 'xfwdx', 'xpxxc', 'xybys', 'xpxsc'],
  [services.event]: ['fwdx', 'hdxc', 'hdsc', 'xzlx', 'freason'],
  [services.briefing]: ['cplx', 'jdsc', 'dmmj', 'ysqk'],
})

/** Records one technical service, with the details of its type. */
export default defineForm('uf_jsfwd', {
  fwlx: field.select('服务类型'),
  cplx: field.select('产品类型'),
  tsbb: field.text('投诉报备'),
  bibing: field.text('弊病'),
  mingc: field.text('产品名称'),
  cpph: field.text('产品批号'),
  clfs: field.text('处理方式'),
  zdcp: field.text('指导产品'),
  zddx: field.text('指导对象'),
  zdxc: field.text('指导现场'),
  zdys: field.text('指导用时'),
  pxcplx: field.select('培训产品类型'),
  pxsc: field.text('培训时长'),
  pxdx: field.text('培训对象'),
  pxxc: field.text('培训现场'),
  renshu: field.integer('人数'),
  neir: field.longText('培训内容'),
  hgl: field.text('合格率'),
  xcplx: field.select('产品类型'),
  xfwdx: field.text('服务对象'),
  xpxxc: field.text('培训现场'),
  xybys: field.text('样板用时'),
  xpxsc: field.text('培训时长'),
  fwdx: field.text('服务对象'),
  hdxc: field.text('活动现场'),
  hdsc: field.text('活动时长'),
  xzlx: field.select('协助类型'),
  freason: field.longText('服务原因'),
  jdsc: field.text('交底时长'),
  dmmj: field.text('地面面积'),
  ysqk: field.text('验收情况'),
})
  .outline()
  .workflow('8a8acee271a13f3e0171a219a92a3065', '技术服务单', {
    '*': { doAfterGetData: showService },
    '8a8acee271a13f3e0171a1fdcd34233e': {},
    '8a8acee271a13f3e0171a203b0cf25ec': {},
    '8a8acee271a13f3e0171a20b0448290d': {},
    '8a8acee271a13f3e0171a214c5642da9': {},
    '8a8acee271a13f3e0171a218d2e1300b': {},
    '8a8acee2744a715101744d8e6ea17e3f': {},
    '8a8acee2744a715101744d93366000bf': {},
  })
