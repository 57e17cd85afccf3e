import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '新冠疫情报备', qzdate: inDays(-3), sm: '抗原检测阳性，有低热，已居家休息，工作已交接。' } }
