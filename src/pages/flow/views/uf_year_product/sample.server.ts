import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { each } from '@/flow'
import { companyProject } from '../shared/research'
import { ownAreas } from './fields'

const [east, south, north, west] = ownAreas as [string, string, string, string]
const [demo, colleague] = [personId(2), personId(34)]
const year = inDays(90).slice(0, 4)
const period = { starttime: `${year}-03-01`, endtime: `${year}-10-31`, cpzjyj: '符合产品线规划，同意立项。', qyyj: '', qyqzyj: '' }

const own = {
  ...period,
  productname: '抗污易洁内墙漆',
  productno: 'NQ-520',
  ygml: '42%',
  cpmb: '补齐中高端内墙产品线的抗污品类',
  gnmd: '常见污渍一擦即净',
  hxjszb: '耐洗刷≥10000次，对比率≥0.96',
  dbjp: '华彩抗污墙面漆',
  snxlyg: '800吨',
  zrgcs: demo,
  qrzrgcs: demo,
  jszj: demo,
  jszjyj: '技术路线可行。',
  newarea: `${east},${south}`,
  qyfzr: `${demo},${colleague}`,
}
const anothers = {
  ...own,
  productname: '水性环氧地坪漆',
  productno: 'DP-210',
  ygml: '35%',
  cpmb: '替代地下车库用的溶剂型产品',
  gnmd: '低气味、耐磨',
  hxjszb: '铅笔硬度≥2H',
  dbjp: '乙品牌水性地坪漆',
  snxlyg: '300吨',
  ...each(['zrgcs', 'qrzrgcs', 'jszj', 'qyfzr', 'cpjl', 'proleader', 'devmen'], colleague),
  newarea: south,
}
const unreviewed = { qrzrgcs: '', qyfzr: '', jszjyj: '', devmen: '' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { title: `${year}年度产品开发计划`, reason: '各事业部的开发项目已汇总，请审核本人负责的项目。', year },
  tables: { uf_y_prosub: [own, anothers] },
  layouts: {
    '8a8acee27bbf4a5f017bbf51a83e04c0': {
      main: { areaflag: companyProject },
      tables: { uf_y_prosub: [own, anothers].map(row => ({ ...row, ...unreviewed })) },
    },
  },
  choices: {
    'uf_y_prosub.newarea': { [east]: '华东', [south]: '华南', [north]: '华北', [west]: '西南', headquarters: '总部' },
  },
  words: {
    事业部: ['家装漆事业部', '工程漆事业部'],
    立项类型: ['重点新品', '战略新品'],
    项目类别: ['墙面涂料', '功能涂料'],
    项目类型: ['全新开发', '产品升级'],
    立项类别: ['年度计划内', '上年结转'],
    产品档次: ['高端', '中端'],
    有无竞品: ['有'],
  },
  others: {
    uf_dev_plan_set: [
      { area: east, spr: demo },
      { area: south, spr: colleague },
      { area: north, spr: personId(35) },
      { area: west, spr: personId(36) },
    ],
  },
}
