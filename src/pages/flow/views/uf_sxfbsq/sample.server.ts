import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    bt: '经销商订货平台二期上线',
    xmmc: '经销商订货平台二期',
    lxdh: 15_420_113_579,
    xrxxsm: '<p>本次上线在线调色下单和返利查询，用户测试已通过，如有异常当晚回退。</p>',
  },
  words: { 项目等级: ['公司级', '中心级', '部门级'] },
}
