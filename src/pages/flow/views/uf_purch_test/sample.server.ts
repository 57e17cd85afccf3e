import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '为引入第二货源，请对两款来样做对比测试。' },
  tables: {
    uf_phstest_sub: [
      { materialnm: '苯丙乳液', materialcode: 'BA-208', supplier: '南通华建树脂有限公司' },
      { materialnm: '金红石型钛白粉', materialcode: 'R-996', supplier: '四川攀岭钛业有限公司' },
    ],
  },
}
