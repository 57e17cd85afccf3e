import { type ColumnKeys, yesNoLists } from '@/flow'
import type { fields } from './fields'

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

/** The options that must be explained in words. */
export const explained: [choice: Column, option: string, text: Column][] = [
  ['uf_bgkjsjl.jzxz', '8a8acee275f5e2a40175f7e3fb523e42', 'uf_bgkjsjl.jzxztxt'],
  ['uf_bgkjsjl.bgdj', '8a8acee275f5e2a40175f7e721c53ee8', 'uf_bgkjsjl.bgdjtxt'],
  ['uf_bgkjsjl.tssb', yes, 'uf_bgkjsjl.tssbtxt'],
  ['uf_jzgykjsj.syxz', '8a8acee275f5e2a40175f815799e50e0', 'uf_jzgykjsj.syxztxt'],
  ['uf_jzgykjsj.tssb', yes, 'uf_jzgykjsj.tsxbtxt'],
  ['uf_jzgykjsj.xcblnr', '8a8acee275f5e2a40175f7efb24f4363', 'uf_jzgykjsj.xcblnrtxt'],
  ['uf_cyjdkjsj.syxz', '8a8acee2760468a30176086e08657af4', 'uf_cyjdkjsj.syxztxt'],
  ['uf_cyjdkjsj.cygnqy', '8a8acee275f86a350175f9611aa249b5', 'uf_cyjdkjsj.cygnqytxt'],
  ['uf_cyjdkjsj.jdxq', '8a8acee275f86a350175f8de1da20bc7', 'uf_cyjdkjsj.jdxqtxt'],
  ['uf_cyjdkjsj.tssb', yes, 'uf_cyjdkjsj.tssbtxt'],
  ['uf_hdzhkjsj.zhmd', '8a8acee275f86a350175f908868d1888', 'uf_hdzhkjsj.zhmdtxt'],
  ['uf_hdzhkjsj.kkfs', '8a8acee275f86a350175f90a1d191912', 'uf_hdzhkjsj.kkfstxt'],
  ['uf_zddpkj.dpdj', '8a8acee275f86a350175f93295612ff9', 'uf_zddpkj.dpdjtxt'],
  ['uf_zddpkj.jhkyrq', '8a8acee275f86a350175f93851ac347b', 'uf_zddpkj.jhkyrqtxt'],
  ['uf_zddpkj.dpwz', '8a8acee275f86a350175f93a0f6935ed', 'uf_zddpkj.dpwztxt'],
  ['uf_zddpkj.dmxs', '8a8acee275f86a350175f940753f37b0', 'uf_zddpkj.dmxstxt'],
  ['uf_zddpkj.xfss', '8a8acee275f86a350175f942061137e6', 'uf_zddpkj.xfsstxt'],
  ['uf_zdwldpmbsj.xgyy', '8a8acee275f86a350175f9504e053b2d', 'uf_zdwldpmbsj.xgyytxt'],
  ['uf_zdwldpmbsj.yydplb', '8a8acee275f86a350175f951b3a23c08', 'uf_zdwldpmbsj.yydplbtxt'],
  ['uf_zdwldpmbsj.fzzq', '8a8acee275f86a350175f95545983d98', 'uf_zdwldpmbsj.fzzqtxt'],
  ['uf_zdwldpmbsj.dcdw', '8a8acee275f86a350175f95877fe4026', 'uf_zdwldpmbsj.dcdwtxt'],
  ['uf_zdwldpmbsj.xqlx', '8a8acee275f86a350175f95a329f4065', 'uf_zdwldpmbsj.xqlxtxt'],
]
