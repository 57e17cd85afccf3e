import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { outtime: `${inDays(1)} 09:30`, backtime: `${inDays(1)} 15:00`, reason: '送样品到检测中心' } }
