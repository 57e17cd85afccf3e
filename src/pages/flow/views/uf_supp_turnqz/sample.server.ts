import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    gylist: '氧化铁红、氧化铁黄、酞菁蓝',
    zzlist: '氧化铁颜料自产，酞菁蓝为代理。',
    remark: '连续十二个月没有订单，转为潜在供应商备用。',
  },
  words: { 供应商名称: ['佛山彩丰颜料有限公司'] },
}
