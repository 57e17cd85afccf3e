import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { traindate: inDays(14), trainname: '班组长现场管理培训', reason: '各车间新任班组长共16人，需集中培训' },
}
