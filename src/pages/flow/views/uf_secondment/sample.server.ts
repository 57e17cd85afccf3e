import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { sedept: 'mixing-shop', empdept: 'filling-shop' },
  tables: {
    uf_secondment_sub: [
      { sesubject: '工程订单集中交货，灌装人手不足', senum: '3', sehours: '24' },
      { sesubject: '夜班码垛缺员', senum: '2', sehours: '16' },
    ],
  },
  choices: { sedept: { 'mixing-shop': '制漆车间', 'filling-shop': '灌装车间' } },
}
