import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    seclevel: 30,
    tel: 15_400_003_218,
    yjdkje: 150_000,
    brypjgz: 9800,
    poypjgz: 7200,
    xykysyqk: 2500,
    jtxydkbs: 1,
    jtyfzhke: 3100,
    qtzc: '家用轿车一辆',
    ptfczm: '本人及配偶在莆田无房产',
    dkytsm: '支付首套住房的首付款',
  },
}
