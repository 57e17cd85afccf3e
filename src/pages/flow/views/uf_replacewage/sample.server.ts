import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { belongm: `${inDays(-40).slice(0, 7)}-01`, amount: 6280.5, remark: '工资卡挂失，当月未能发放' },
  choices: { salarytpye: { 'monthly-wage': '月度工资', 'performance-wage': '绩效工资' } },
}
