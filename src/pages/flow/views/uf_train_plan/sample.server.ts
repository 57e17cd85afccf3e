import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { traindate: inDays(14), trainname: '危险化学品储运安全培训', reason: '仓储及运输岗位的年度复训' } }
