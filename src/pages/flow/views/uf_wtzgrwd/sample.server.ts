import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '成品仓库部分批次标识不清，限两周内整改' } }
