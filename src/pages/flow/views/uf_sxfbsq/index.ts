import { defineForm, field } from '@/flow'

/** Releases an IT project to production. */
export default defineForm('uf_sxfbsq', {
  bt: field.text('标题'),
  xmmc: field.text('项目名称'),
  flowno: field.text('项目编号'),
  xmjl: field.person('项目经理'),
  lxdh: field.integer('联系电话'),
  xqtbr: field.person('需求提报人'),
  sqsxrq: field.dateTime('申请上线日期'),
  xmzj: field.person('项目总监'),
  xmdj: field.select(' 项目等级', '8a8acee282151a9a01821596cb641c4d'),
  hqr: field.people('会签人'),
  sxpsbg: field.files('上线评审报告'),
  xrxxsm: field.richText('内容详细说明'),
  xmglbgs: field.people('项目管理办公室'),
  xmglwyh: field.people('项目管理委员会'),
  fj: field.files('附件'),
  xglc: field.request('相关流程'),
}).workflow('8a8acee282151a9a018215c2ebad4b90', 'IT项目上线发布申请', {
  '8a8acee282151a9a018219897cb20f8b': {},
  '8a8acee282199e840182199eb20d0001': { edit: ['hqr', 'xmglbgs', 'xmglwyh'] },
})
