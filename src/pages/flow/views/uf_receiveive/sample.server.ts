import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '接收成都工厂调来的调色设备' } }
