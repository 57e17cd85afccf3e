import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '真石漆工程款已到账，客户要求开具发票' } }
