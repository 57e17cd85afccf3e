import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { titile: '借用滨江花园项目发货回单', reason: '甲方对账需要核对签收原件。', remack: '共12张。', returndate: inDays(10) },
}
