import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { supplier: '湖州德新建材有限公司', reason: '腻子粉由代工厂直发工地' } }
