import type { Sample } from '@gateway/sample'
import { lists } from '../shared/ids'
import { purposes } from '.'

const area = (id: string, objname: string, pid = '') => ({ typeid: lists.regions, id, objname, pid })

export const sample: Sample = {
  main: {
    purpose: Object.values(purposes),
    addprovince: 'goods-fujian',
    addcity: 'goods-putian',
    goodsname: '内墙漆样品 12 罐、色卡 50 本',
    amount: 1860,
    reason: '新交付小区集中装修，用于现场展示和试刷。',
  },
  choices: {
    purpose: { [purposes.samples]: '样品', [purposes.supporting]: '配套物料', [purposes.community]: '小区推广', gifts: '客户礼品' },
  },
  others: {
    selectitem: [
      area('goods-fujian', '福建省'),
      area('goods-hunan', '湖南省'),
      area('goods-fuzhou', '福州市', 'goods-fujian'),
      area('goods-putian', '莆田市', 'goods-fujian'),
      area('goods-changsha', '长沙市', 'goods-hunan'),
    ],
  },
}
