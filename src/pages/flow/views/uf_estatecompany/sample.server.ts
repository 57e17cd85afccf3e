import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { companyname: '滨江置业集团有限公司', reason: '新开发的地产客户，申请建档' } }
