import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '门店色卡展架申请', material: '艺术漆色卡展架', quantity: 30, needdate: inDays(20), reason: '新品上市，门店陈列需要' },
}
