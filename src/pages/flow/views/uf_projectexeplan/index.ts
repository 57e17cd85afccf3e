import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** The plan by which a development project is carried out. */
export default defineForm('uf_projectexeplan', {
  projectname: field.record('项目名称', '8a8ad09445e3812a0145e54eecf7150e'),
  projectno: field.text('项目编号'),
  zrengineer: field.person('责任工程师'),
  applydate: field.date('填报日期'),
  remark: field.longText('备注'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  uf_projectplansub: field.table('项目实施计划明细', {
    planstartdate: field.date('计划开始日期'),
    planenddate: field.date('计划完成日期'),
    planwork: field.longText('计划工作内容'),
    state: field.select('工作状态', lists.workStates),
  }),
}).workflow('8a8ad094459266d101459cafe42a2383', '研发项目实施计划流程', {
  '8a8ad094459266d101459cae8dd22374': { hide: ['applier', 'applydept'] },
})
