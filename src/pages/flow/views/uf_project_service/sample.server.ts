import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { secondarysteel: '镀锌角钢龙骨', reason: '一体板即将进场，申请现场质量安全服务' } }
