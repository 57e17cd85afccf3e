import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { repayamount: 2600, repaydate: inDays(-1), reason: '展会费用已报销，归还剩余备用金' } }
