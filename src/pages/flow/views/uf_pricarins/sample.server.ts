import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { enddate: inDays(360), reason: '车辆已续保，提交新保单备案' } }
