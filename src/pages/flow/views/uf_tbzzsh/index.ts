import { defineForm, field } from '@/flow'

/** Asks for the papers with which a bid is qualified. */
export default defineForm('uf_tbzzsh', {
  customer: field.text('资审需求单位'),
  appdate: field.date('申请日期'),
  applier: field.person('申请人'),
  bigregion: field.department('大区'),
  region: field.department('省区'),
  branch: field.department('分部'),
  dept: field.department('部门'),
  style: field.select('资审类别', '8a8acee26fa9ca32016fb1fee0184b3f'),
  title: field.text('标题'),
  fj1: field.files('资审需方附件'),
  miaoshu: field.longText('需方及需求情况介绍'),
  wczl: field.longText('完成资料'),
  fj: field.files('完成资料附件'),
}).workflow('8a8acee26fa9ca32016fb2130e760cd7', '投标资审申请', {
  '8a8acee26fa9ca32016fb21c26a92a23': {},
  '8a8acee26fa9ca32016fb212521b0a53': {},
  // The completed papers are supplied.
  '8a8acee26fa9ca32016fb20fc4fd01e1': { edit: ['wczl!', 'fj'] },
})
