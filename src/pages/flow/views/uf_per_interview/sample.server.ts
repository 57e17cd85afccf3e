import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    reason: '月度绩效面谈',
    remark: '',
    attach: '',
    byczwt: '两家经销商回款逾期，新品铺货进度偏慢',
    summary: '已分析逾期原因，认可本月考核结果',
    workplan: '下月十日前收回逾期款，完成五家门店的新品上样',
  },
  layouts: { '8a8acea865663f1401657554f7010b5c': { main: { byczwt: '', summary: '', workplan: '' } } },
  choices: {
    remounth: { 'month-under-review': `${Number(inDays(-20).slice(5, 7))}月` },
    sfxymt: { '8a8ad0de65a6e4be01661f2203f50091': '需要', 'no-interview': '不需要' },
    interviewtype: {
      '8a8acea865a4807b0165a4c544080057': '面对面沟通',
      '8a8acea865a4807b0165a4c544090058': '电话沟通',
      'interview-in-writing': '书面沟通',
    },
  },
}
