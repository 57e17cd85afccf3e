import type { Sample } from '@gateway/sample'

const toBeEvaluated = '8a8ad09441c756ee0141edabe3186a1c'

export const sample: Sample = {
  main: {
    jynr: '建议在18升桶盖上加印调色批号二维码，门店补漆时扫码即可调出原配方',
    reason: '客户补漆时常找不到原配方，容易出现色差',
    isreward: 'rewarded',
    reward: 500,
  },
  layouts: {
    '8a8ad0a0390e43040139255fb77908b9': { node: '8a8ad0a0390e4304013925581f33087e', main: { isuse: '', isreward: '', reward: '' } },
    '8a8ad0a0390e43040139280a37530d25': { main: { isuse: toBeEvaluated, isreward: '', reward: '' } },
    '8a8ad0f854e188c40154e5eea57a0324': { main: { isuse: toBeEvaluated, isreward: '', reward: '' } },
  },
  choices: {
    jylb: { '8a8acee271725e5e01717cc1d96c7066': '产品与技术', management: '经营管理', life: '员工生活' },
    isuse: { '8a8ad09441c756ee0141edabe3186a1a': '采纳', [toBeEvaluated]: '待评估', declined: '不采纳' },
    isreward: { rewarded: '是', unrewarded: '否' },
    isneeddept: { '8a8ad0944227ea0f01422c78107f1ee6': '是', needless: '否' },
  },
}
