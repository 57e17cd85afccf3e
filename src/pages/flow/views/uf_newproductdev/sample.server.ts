import type { Sample } from '@gateway/sample'
import { areaFlagNames, areaProject, companyProject } from '../shared/research'
import { hasCompetitor, ledByHeadquarters, simpleProject } from './fields'

const kinds = ['战略新品', '重点新品', '技术预研', '平台升级']

export const sample: Sample = {
  main: {
    title: '抗污易洁内墙漆开发立项',
    reason: '补齐中高端内墙产品线的抗污品类。',
    productname: '抗污易洁内墙漆',
    productdesc: '哑光水性内墙面漆，常见污渍可用湿布擦除，面向有儿童的家庭。',
    projectbase1: '门店调研中四成顾客询问抗污功能，现有产品无法满足。',
    projectno: 'YF-0318',
    competcost: 168,
    areaflag: [areaProject, companyProject],
  },
  tables: {
    uf_newproduct_inform: [
      { competname: '华彩抗污墙面漆', compettype: 'K300 5L', factoryprice: 260, retailprice: 398, competcost: 168 },
      { competname: '乙品牌易洁墙面漆', compettype: 'E8 5L', factoryprice: 235, retailprice: 358, competcost: 152 },
    ],
    uf_newprod_indicato: [
      { indexname: '耐洗刷性', targetindex: '≥10000次', competindex: '8000次' },
      { indexname: '对比率', targetindex: '≥0.96', competindex: '0.95' },
    ],
  },
  layouts: {
    '8a8ad0944e3db7f6014e3f8887e34ee1': { main: { projectpe: simpleProject } },
    '8a8acee277d96a3b0177ecd4dc170c67': { main: { competpro: 'noCompetitor' }, tables: { uf_newproduct_inform: [] } },
    '8a8acee2786c03ee01787bd268956e22': { main: { zbzrgcs: '' } },
  },
  choices: {
    competpro: { [hasCompetitor]: '有', noCompetitor: '无' },
    projectpe: { newDevelopment: '全新开发', [simpleProject]: '配方微调' },
    lxtype: { ...Object.fromEntries(ledByHeadquarters.map((id, n) => [id, kinds[n]!])), localProduct: '区域定制' },
    areaflag: areaFlagNames,
  },
  words: { 标识$: ['已指定', '待指定'] },
}
