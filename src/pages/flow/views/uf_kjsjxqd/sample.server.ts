import type { Sample } from '@gateway/sample'
import { fields } from './fields'
import { category, explained, tables } from './options'

/** What a choice usually holds; the option that needs words is offered beside it. */
const usual: Record<string, string> = {
  jzxz: '写字楼',
  bgdj: '标准办公',
  syxz: '自用',
  xcblnr: '全部拆除',
  cygnqy: '大厅及包间',
  jdxq: '客房',
  zhmd: '新品发布',
  kkfs: '两面开口',
  dpdj: '旗舰店',
  jhkyrq: '三个月内',
  dpwz: '建材市场',
  dmxs: '临街单层',
  xfss: '喷淋及烟感',
  xgyy: '形象升级',
  yydplb: '专卖店',
  fzzq: '长期',
  dcdw: '中高档',
  xqlx: '展架',
}

const choices: Sample['choices'] = {
  xmlb: Object.fromEntries(Object.entries(tables).map(([id, table]) => [id, fields[table].label])),
}
const rows: Sample['tables'] = { uf_zsztkjsj: [{ area: 260, requirement: '分内墙、外墙、艺术漆三个展区，留出调色体验台' }] }
for (const [choice, option, text] of explained) {
  const [table, column] = choice.split('.') as [string, string]
  const [row] = (rows[table] ??= [{}])
  row![text.split('.')[1]!] = usual[column] ? '' : '中央空调和新风机组'
  if (usual[column]) choices[choice] = { [`usual-${column}`]: usual[column], [option]: '其他' }
  else row![column] = option
}

const project = (xmlb: keyof typeof tables, title: string) => ({ main: { xmlb, title } })

export const sample: Sample = {
  main: { title: '华东营销中心办公区设计', reason: '场地已确定，请设计部出平面方案和效果图' },
  tables: rows,
  layouts: {
    '8a8acee2761755cb017617d03d220bed': project(category.store, '嘉兴旗舰店空间设计'),
    '4028a1817683fee7017687e20f840631': project(category.home, '员工公寓样板间设计'),
    '4028a1817683fee7017687e25c5d0701': project(category.hotel, '园区接待餐厅设计'),
    '8a8acee275fba58c0175fdf4cdb44ed2': project(category.showroom, '总部产品展厅设计'),
    '8a8acee2761755cb017617d54c0c0d40': project(category.stand, '建材博览会展台设计'),
    '8a8acee2761755cb017617e5b83115a5': project(category.storeMaterial, '专卖店色卡展架设计'),
  },
  choices,
}
