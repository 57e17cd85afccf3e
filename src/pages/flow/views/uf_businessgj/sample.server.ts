import type { Sample } from '@gateway/sample'

const business = '翠湖小区外墙翻新'

export const sample: Sample = {
  main: { qyyxtitle: business, accordingqk: '已上门勘查并送样，物业下周召开业主会确定方案。', reasonxz: '' },
  words: { 选择全员营销: [business], 项目状态: ['跟进中'] },
}
