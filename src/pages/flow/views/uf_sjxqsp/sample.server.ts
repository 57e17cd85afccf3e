import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { biaoti: '申请审计华南大区经销商返利', neirong: '<p>上半年返利金额增幅明显高于销量，请审计部核查计算依据。</p>' },
  layouts: {
    '8a8acee275b050f70175b0ad1c1615e5': { main: { xqlx: '', gjr: '', jycs: '', sfcl: '' } },
    '8a8acee275b050f70175b0ad67e715f6': { main: { jycs: '', sfcl: '' } },
  },
  words: { 需求类型: ['专项审计', '离任审计', '咨询'], 跟进措施: ['立项审计', '纳入年度计划', '转业务部门自查'] },
}
