import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '邀请当地油工参加新品体验会。' }, words: { 活动大类: ['油工会', '小区推广', '开业促销'] } }
