import { defineForm, field } from '@/flow'

/** Reports that an employee has tested positive for the coronavirus. */
export default defineForm('uf_newcrown', {
  title: field.text('标题'),
  flowno: field.text('单号'),
  reqman: field.person('发起人'),
  reqdept: field.department('部门'),
  dept2: field.department('二级部门'),
  yxman: field.person('阳性人员'),
  reqdate: field.date('发起日期'),
  yreqdept: field.department('阳性人员部门'),
  ydept2: field.department('阳性人员二级部门'),
  qzdate: field.date('确诊时间'),
  sm: field.longText('说明'),
  fj: field.files('附件'),
  currentnode: field.record('当前节点', 'C48B871B2F084A7684CD258E85397381'),
  seclevel: field.integer('阳性人员安全级别'),
}).workflow('8a8ace58854351e1018543ece38602ec', '新冠疫情报备流程', {
  '*': { hide: ['currentnode', 'seclevel'] },
  '8a8ace58854351e1018543e9653c02d0': {},
  '8a8ace58854351e1018543ea439002de': {},
})
