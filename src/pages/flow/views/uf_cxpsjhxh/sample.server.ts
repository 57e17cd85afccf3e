import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { weight: '8', inccharge: '600', neirong: '<p>工地入口限高，大车无法进入，需用小车分两趟送达。</p>' },
  words: { 车型类型: ['4.2米厢式货车', '4.2米平板车'], 工厂类型: ['涂料工厂', '砂浆工厂'] },
}
