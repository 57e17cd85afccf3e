import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    title: '华东区春季内墙漆促销方案',
    described: '<p>活动期间经销商单次进货净味内墙漆满200桶，返利3%；满500桶，返利5%。</p><p>返利在次月货款中抵扣。</p>',
  },
  layouts: { '8a8ad09566416c590166564386bf01b9': { main: { applydept2: '', ifbeyond: '' } } },
  choices: { ifbeyond: { 'within-standard': '未超出', 'beyond-standard': '超出' } },
}
