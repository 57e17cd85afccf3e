import type { Sample } from '@gateway/sample'
import { each } from '@/flow'
import { needsSignature } from '.'

const signers = {
  department: '陈立群',
  supervisor: '林晓峰',
  managdepart: '黄雅琴',
  designer: '许文静',
  designdirector: '高志远',
  branddirector: '沈佳怡',
  vicepresident: '罗建华',
}
const roles = Object.entries(signers)
const statuses = { designPending: '待确认', designConfirmed: '已确认', designReturned: '退回修改' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    title: '水性木器漆5L罐身打样确认',
    reason: '印刷厂打样已到，请核对颜色与文字后确认。',
    productname: '水性木器清面漆',
    ...Object.fromEntries(roles.map(([role, name]) => [`${role}sign`, name])),
  },
  layouts: {
    '8a8acee273856a3901738e4b05d2236b': {
      main: each(
        roles.flatMap(([role]) => [`${role}opinion`, `${role}sign`]),
        '',
      ),
    },
    '8a8acee273856a3901738e8bb2ce31a6': { main: { vicepresidentsign: '' } },
    '8a8acee273856a3901738ee3b0b33f15': { main: { approvalstatus: 'designConfirmed' } },
  },
  choices: {
    ...Object.fromEntries(roles.map(([role]) => [`${role}opinion`, { [needsSignature]: '确认无误', designRevise: '需要修改' }])),
    approvalstatus: statuses,
    confirmstatus: statuses,
  },
}
