import type { Sample } from '@gateway/sample'

const path = (id: string, objname: string, pid = '') => ({ id, objname, pid, typeid: '8a8acee272c501bf0172c55ef3fc0de8' })

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { reason: '转入研发中心，改走专业通道', newjobpath1: 'path-expert', newjobpath2: 'path-research', newjobpath3: 'path-formula' },
  others: {
    selectitem: [
      path('path-expert', '专业通道'),
      path('path-manager', '管理通道'),
      path('path-research', '研发序列', 'path-expert'),
      path('path-plant', '生产管理序列', 'path-manager'),
      path('path-formula', '配方开发', 'path-research'),
      path('path-testing', '应用测试', 'path-research'),
      path('path-workshop', '车间管理', 'path-plant'),
    ],
  },
}
