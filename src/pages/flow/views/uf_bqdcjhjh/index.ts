import { daysBetween, defineForm, field, isNo, type PageOf, today } from '@/flow'

const plan = defineForm('uf_bqdcjhjh', {
  title: field.text('标题'),
  flowno: field.text('流程编号'),
  reqdate: field.date('填报日期'),
  reqman: field.person('计划填报人'),
  reqdept: field.department('填报人一级部门'),
  reqorg: field.department('填报人二级部门'),
  property: field.record('挂职地产', '8a8ad0c378b36d610178c948887d5d24'),
  groupleader: field.person('专项组长'),
  manager: field.person('大客户经理'),
  trigdate: field.date('触发日期'),
  zxsftj: field.yesNo('是否按期提交', 'staff'),
  uf_bqdcjhjh_sub: field.table('百强地产挂职工作计划/检核_子表', {
    plans: field.text('拜访计划'),
    completime: field.date('计划完成时间'),
    colleagues: field.people('同行人员'),
    support: field.longText('所需支持'),
    planfiles: field.files('计划填报附件'),
    sfwc: field.yesNo('是否完成', 'staff'),
    enddate: field.date('完成日期'),
    wcqkms: field.longText('完成情况描述'),
    uncompleted: field.longText('未完成事项及原因'),
    measures: field.longText('改进措施'),
  }),
})
type Page = PageOf<typeof plan>

const outcome = [
  'uf_bqdcjhjh_sub.sfwc',
  'uf_bqdcjhjh_sub.enddate',
  'uf_bqdcjhjh_sub.wcqkms',
  'uf_bqdcjhjh_sub.uncompleted',
  'uf_bqdcjhjh_sub.measures',
] as const

function requireAccount({ rows, require }: Page) {
  for (const row of rows('uf_bqdcjhjh_sub')) {
    require(['uncompleted', 'measures'], isNo(row.sfwc), row)
    require(['enddate', 'wcqkms'], !isNo(row.sfwc), row)
  }
}

/** Days to either side; without a date no number, which is never in time. */
const DateDiff = (one: string, other: string) => Math.abs(daysBetween(one, other))

/** The visits that somebody seconded to a top developer plans, and what came of them. */
export default plan.workflow('8a8acee278207f7c0178244296d77f4f', '百强地产挂职工作计划/检核', {
  '8a8acee27825f991017833cfa8bf6253': { hide: ['trigdate', 'zxsftj', ...outcome] },
  'plan-check': {
    task: '检核挂职工作计划，填写完成情况',
    hide: ['zxsftj'],
    edit: outcome,
    watch: requireAccount,
    submitBefore: ({ formData, answer }) => answer('zxsftj', DateDiff(today(), formData.trigdate) <= 30),
  },
})
