import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '新店开业，聘任店长', name: '钱丽华', store: '苏州园区旗舰店' } }
