import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户已注销且无可执行财产，申请核销剩余货款' } }
