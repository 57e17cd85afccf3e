import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** The quarter's check scores of vice-ministers and those above them. */
export default defineForm('uf_ministerperf', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydept2: field.department('二级部门'),
  yearm: field.date('年月 '),
  applydate: field.date('申请日期'),
  bzsm: field.longText('备注说明'),
  uf_ministerperf_sub: field.table('副部长级及以上人员绩效子表', {
    pid: field.text('序号'),
    sys: field.department('系统'),
    dept: field.department('部门'),
    name: field.record('姓名', pickers.staff),
    score: field.number('季度考核得分 '),
    relateflow: field.record('本季度绩效考核明细 ', '8a8acea8660f7add0166116bcf8c053e'),
    remark: field.text('备注'),
  }),
}).workflow('8a8acea8660f7add0166116f5af70543', '副部长级及以上人员绩效审批流程2', {
  '8a8acea8660f7add0166117b0c2f068d': {},
  '8a8acea8660f7add0166117b6767069c': {},
  '8a8acea8660f7add0166117ba6ae06ab': {},
})
