import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { assetname: '半自动灌装机', reason: '已超过使用年限，无维修价值' } }
