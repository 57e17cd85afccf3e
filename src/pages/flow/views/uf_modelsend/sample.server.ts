import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '真石漆样板寄送', samplename: '真石漆样板三块', jyrq: '', reason: '设计院选样' } }
