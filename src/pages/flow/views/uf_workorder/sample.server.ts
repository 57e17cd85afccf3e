import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    content: '内墙漆涂刷后与色卡有明显色差，客户要求上门查看。',
    remark: '客户工作日下午在家。',
    progress: '已上门取样，确认为调色偏差。',
    handlingresult: '重新调色并补发两桶，客户认可。',
  },
  layouts: { '8a8ad0b35fbdff6b015fc256da986778': { main: { progress: '', handlingresult: '' } } },
  choices: { dealstate: { open: '处理中', closed: '已关单' } },
}
