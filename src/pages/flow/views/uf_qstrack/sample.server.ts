import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    tbcontent: '<p>灌装车间通道堆放空桶，遮挡消火栓。</p>',
    zgdesc: '空桶已移至包材区，通道重新划线。',
    yjzgdate: inDays(-2),
    yqts: 2,
  },
  words: { 通报类型子项: ['定置管理', '清扫清洁'], '^状态$': ['整改中', '待复查'] },
}
