import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '门店形象升级，装修期间暂停营业' } }
