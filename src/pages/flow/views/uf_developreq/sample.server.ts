import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    biaoti: '发货单增加色号和批次',
    description: '经销商对账时需要核对色号和生产批次，请在发货单打印模板中增加这两列。',
    finishstatus: '',
  },
  layouts: {
    '8a8ad0944e9438aa014e959c73e007b8': { main: { zhidingkaifa: '', plandate: '' } },
    '8a8ad0944e9438aa014e959d20d907cf': { main: { begindate: '', plandate: '' } },
    '8a8ad0944e9438aa014e959e195207e6': { main: { sfwc: '' } },
    '8a8ad0944e9438aa014e959e7ca007f2': { main: { finishstatus: '模板已修改，经物流部试打确认后上线。' } },
  },
  words: { 紧急程度: ['一般', '紧急', '非常紧急'] },
}
