import { type ColumnKeys, type Table, yesNoLists } from '@/flow'
import { fields } from './fields'

export const category = {
  office: '8a8acee275f5e2a40175f7b3135328e4',
  home: '8a8acee275f5e2a40175f7b3135328e5',
  hotel: '8a8acee275f5e2a40175f7b3135328e6',
  showroom: '8a8acee275f5e2a40175f7b3135328e7',
  stand: '8a8acee275f5e2a40175f7b3135328e8',
  store: '8a8acee275f5e2a40175f7b3135328e9',
  storeMaterial: '8a8acee275f5e2a40175f7b3135328ea',
} as const

/** The table of each category of project. */
export const tables = {
  [category.office]: 'uf_bgkjsjl',
  [category.home]: 'uf_jzgykjsj',
  [category.hotel]: 'uf_cyjdkjsj',
  [category.showroom]: 'uf_zsztkjsj',
  [category.stand]: 'uf_hdzhkjsj',
  [category.store]: 'uf_zddpkj',
  [category.storeMaterial]: 'uf_zdwldpmbsj',
} as const

type Column = ColumnKeys<typeof fields>
const { yes } = yesNoLists.staff

const texts: [choice: Column, text: Column][] = [
  ['uf_bgkjsjl.jzxz', 'uf_bgkjsjl.jzxztxt'],
  ['uf_bgkjsjl.bgdj', 'uf_bgkjsjl.bgdjtxt'],
  ['uf_bgkjsjl.tssb', 'uf_bgkjsjl.tssbtxt'],
  ['uf_jzgykjsj.syxz', 'uf_jzgykjsj.syxztxt'],
  ['uf_jzgykjsj.tssb', 'uf_jzgykjsj.tsxbtxt'],
  ['uf_jzgykjsj.xcblnr', 'uf_jzgykjsj.xcblnrtxt'],
  ['uf_cyjdkjsj.syxz', 'uf_cyjdkjsj.syxztxt'],
  ['uf_cyjdkjsj.cygnqy', 'uf_cyjdkjsj.cygnqytxt'],
  ['uf_cyjdkjsj.jdxq', 'uf_cyjdkjsj.jdxqtxt'],
  ['uf_cyjdkjsj.tssb', 'uf_cyjdkjsj.tssbtxt'],
  ['uf_hdzhkjsj.zhmd', 'uf_hdzhkjsj.zhmdtxt'],
  ['uf_hdzhkjsj.kkfs', 'uf_hdzhkjsj.kkfstxt'],
  ['uf_zddpkj.dpdj', 'uf_zddpkj.dpdjtxt'],
  ['uf_zddpkj.jhkyrq', 'uf_zddpkj.jhkyrqtxt'],
  ['uf_zddpkj.dpwz', 'uf_zddpkj.dpwztxt'],
  ['uf_zddpkj.dmxs', 'uf_zddpkj.dmxstxt'],
  ['uf_zddpkj.xfss', 'uf_zddpkj.xfsstxt'],
  ['uf_zdwldpmbsj.xgyy', 'uf_zdwldpmbsj.xgyytxt'],
  ['uf_zdwldpmbsj.yydplb', 'uf_zdwldpmbsj.yydplbtxt'],
  ['uf_zdwldpmbsj.fzzq', 'uf_zdwldpmbsj.fzzqtxt'],
  ['uf_zdwldpmbsj.dcdw', 'uf_zdwldpmbsj.dcdwtxt'],
  ['uf_zdwldpmbsj.xqlx', 'uf_zdwldpmbsj.xqlxtxt'],
]

/** The options that must be explained in words: the known one of a choice, or yes. */
export const explained = texts.map(([choice, text]) => {
  const [table, column] = choice.split('.') as [keyof typeof fields, string]
  return [choice, (fields[table] as Table).columns[column]!.beside ?? yes, text] as const
})
