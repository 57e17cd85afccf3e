import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { borrowmoney: 8000, limitdate: inDays(45), reason: '赴成都参加建材展，预借展位布置及差旅备用金' } }
