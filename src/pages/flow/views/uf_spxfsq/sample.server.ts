import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '仿石漆教学片宣发',
    xmname: '仿石漆施工工艺教学片',
    tfqd: '视频号、门店展示屏',
    spxffate: inDays(5),
    reason: '成片已审定，配合新品上市发布',
  },
}
