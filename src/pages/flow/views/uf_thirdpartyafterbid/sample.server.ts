import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { threepartyname: '南京金陵建筑安装有限公司', reason: '项目已中标，申请与第三方签订供货协议' } }
