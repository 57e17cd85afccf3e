import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { description: '开通VPN远程访问，期限三个月', reason: '驻工地期间需登录内网查询配方和发货进度' } }
