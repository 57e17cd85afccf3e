import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    title: '水性木器漆样品申请',
    samplename: '水性哑光清面漆',
    khyq1: '下周到客户工厂试喷，确认光泽后报价',
    regionsubmittime: '',
    hzsj: '',
    reason: '客户计划更换面漆，先行试样',
  },
  refused: { '8a8ad09445abdf3b0145b0a4af1e0d86': { main: { khyq1: '继续跟进' } } },
}
