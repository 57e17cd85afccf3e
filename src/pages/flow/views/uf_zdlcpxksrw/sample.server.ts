import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    bbh: 'V2.1',
    pxdx: '各工厂仓管员和班组长',
    rwnr: '组织新版规程的宣贯和闭卷考试',
    sjwcsj: inDays(-1),
    pxrs: 46,
    wqqk: '三个工厂均已完成培训，考试全部合格。',
  },
  layouts: { '8a8acee27dc7ce6d017dd5eba22634c0': { main: { sjwcsj: '', pxrs: '', wqqk: '', fujian1: '', fujian2: '' } } },
  choices: {
    flowurl: { storage: '溶剂储存安全操作规程' },
    lb: { regulation: '制度', process: '流程' },
    xblx: { revised: '修订', drafted: '新编' },
  },
}
