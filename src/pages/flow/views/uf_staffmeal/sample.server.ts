import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { mealdate: inDays(2), peoplenum: 12, reason: '周末盘点加班用餐' } }
