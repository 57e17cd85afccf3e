import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '经销商参观生产线', reason: '华东区经销商一行八人到厂参观' } }
