import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '新员工培训期间用餐', reason: '为期三天的入职培训需要安排午餐' } }
