import type { Sample } from '@gateway/sample'
import { unitTypes } from '@gateway/tables/companyUnits'
import { budgeted, centresWithLeader, levels } from './ids'

const marketing = centresWithLeader[0]!

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    famc: '春季内墙漆促销方案',
    fanr: '三月至四月在华东的经销门店开展买赠活动，目标销量同比增长15%。',
    ysje: 180000,
    higherlevel: '',
    reason: '抓住春季装修旺季',
  },
  layouts: { '8a8acee27f53b720017f6385aadc3559': { main: { bpfax: 'free', ysje: '' } } },
  refused: { '8a8acee282c415ac0182c4db4da41d46': { main: { ysje: '' } } },
  choices: {
    sszx: { [marketing]: '营销中心' },
    fangandengji: { major: '一级方案', [levels.byCentre]: '二级方案', [levels.withoutLeader]: '三级方案' },
    fabplb: { promotion: '市场推广', pricing: '价格政策' },
    bpfax: { [budgeted[0]]: '预算内方案', [budgeted[1]]: '预算外方案', free: '无费用方案' },
    jcleader: { president: '总裁 沈国栋', centreHead: '营销副总裁 韩雪梅', financeHead: '财务副总裁 唐志远' },
  },
  others: {
    uf_fabpjcwyh: {
      view: `
        with leaders (fabplb, jcleader) as (values ('promotion', 'president'), ('pricing', 'financeHead'))
        select o.id as depetment, fabplb, jcleader from orgunit o, leaders where o.typeid <> '${unitTypes.section}'
        union all select '${marketing}', 'promotion', 'centreHead'`,
    },
  },
}
