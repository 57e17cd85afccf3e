import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户更换了营业执照，名称和地址需要变更' } }
