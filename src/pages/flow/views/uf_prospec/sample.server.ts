import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '外墙底漆产品说明书', proname: '抗碱封闭底漆', model: 'WD-310', reason: '新品上市，发布技术参数与施工说明' },
}
