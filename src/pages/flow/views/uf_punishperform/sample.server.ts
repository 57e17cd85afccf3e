import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { described: '调色车间未按规程留样，按质量管理制度通报批评并扣减当月绩效' },
  layouts: { '8a8ad0205929faad015938cef4ec53fa': { main: { perattch: '' } } },
  choices: {
    pertype: { 'punish-notice': '通报批评', 'punish-pay': '扣减绩效', 'punish-demote': '降级' },
    relatedoc: { 'punish-decision': '关于调色车间未按规程留样的处理决定' },
  },
}
