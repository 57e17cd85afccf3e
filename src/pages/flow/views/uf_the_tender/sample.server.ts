import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    publicitytype: 'award-notice',
    status: 'notice-pending',
    projectname: '年度包装铁桶采购项目',
    title: '年度包装铁桶采购项目中标公示',
    content: '<p>经评标委员会评审，中标候选人为<b>宏达制桶有限公司</b>。</p><p>公示期三个工作日，如有异议请书面向采购部提出。</p>',
  },
  choices: {
    publicitytype: { 'tender-notice': '招标公告', 'award-notice': '中标公示' },
    status: { 'notice-pending': '审批中', 'notice-approved': '已通过' },
  },
}
