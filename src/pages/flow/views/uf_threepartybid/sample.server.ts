import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { threepartyname: '南京金陵建筑安装有限公司', reason: '招标要求施工资质，由第三方公司参与投标' } }
