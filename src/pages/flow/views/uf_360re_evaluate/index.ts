import { assumed, defineForm, field, needRows } from '@/flow'
import { lists } from '../shared/ids'

const mainRecordOnly = { hide: ['uf_360_advantage'] } as const

/** Names who is evaluated all round, and by whom. */
export default defineForm('uf_360re_evaluate', {
  flowno: field.text('流程编号', { hint: '请您如实填写，您的信息人力部将认真查阅与保密。' }),
  createman: field.person('创建人'),
  createdate: field.date('创建日期'),
  reqman: field.person('被评估对象'),
  reqdept: field.department('部门'),
  station: field.post('岗位'),
  leval: field.select('职级', lists.ranks),
  acctype: field.select('评估类型', '8a8ad0b969497a1801694d2ae3c318b1'),
  otherpg: field.text('其它'),
  twoupper: field.people('上级'),
  ordinary: field.people('平级'),
  business: field.people('业务对接'),
  subordinate: field.people('下级', { hint: '备注：经理级及以上：优秀：85分及以上  良好：70-85  观察：60-70  不合格：60分以下' }),
  uf_360_advantage: field.table('评估明细', assumed({ advantage: field.longText('优点') })),
}).workflow('8a8acea86666699d01669042e68f19e1', '360相关人评估流程', {
  '*': { hide: ['otherpg'] },
  '8a8ad0b96952c5ba016955b34f91083a': mainRecordOnly,
  // The evaluation is written.
  '8a8ad0b969497a1801694d99040f1a11': {
    edit: ['uf_360_advantage', 'uf_360_advantage.advantage'],
    submitBefore: needRows('uf_360_advantage', '明细行数不能小于1条!'),
  },
  '8a8ad0b969497a1801694d97436f1a01': mainRecordOnly,
  '8a8acea86666699d0166903b380519a4': mainRecordOnly,
  '8a8acea86666699d01669088154a1a0d': mainRecordOnly,
  '8a8ad0b969497a1801694d30ef0718be': mainRecordOnly,
  '8a8ad0b969497a1801694d915b0619b9': mainRecordOnly,
  '8a8ad0b969497a1801694d96a1d419f2': mainRecordOnly,
  '8a8ad0b969497a1801694d99fe921a20': mainRecordOnly,
  '8a8ad0b969497a1801694db7bb531cee': mainRecordOnly,
  '8a8ad0b969497a1801694db854d31cfd': mainRecordOnly,
})
