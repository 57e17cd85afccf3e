import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { assetname: '笔记本电脑', quantity: 1, reason: '新员工入职配置' } }
