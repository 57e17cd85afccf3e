import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '报批明年的工厂节能改造方案' } }
