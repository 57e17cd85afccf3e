import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { sbmc: '澜净', bz: '用于新的净味内墙漆系列，拟注册第2类。' },
  words: { 商标申请类型: ['商标检索', '商标注册'] },
}
