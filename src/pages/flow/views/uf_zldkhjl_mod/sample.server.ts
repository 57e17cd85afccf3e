import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    custname: '杭州滨江置业有限公司',
    content: '合作状态改为已签约。',
    qjbz: '年度战略集采协议已签订。',
    reason: '客户合作情况有变，申请更新记录',
  },
  layouts: { '8a8acee272797f5001727a0a51d1121a': { main: { bgtype: 'manager', content: '原大客户经理调岗，改由周凯负责。' } } },
  choices: {
    bgtype: { '8a8acee27d5a5645017d5af17a081cb9': '状态变更', manager: '大客户经理变更' },
    oldstate: { courted: '跟进中' },
    newstate: { signed: '已签约' },
  },
}
