import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '建议延长晚餐时间', content: '<p>中班下班时餐厅已经收餐，希望晚餐延长半小时。</p>' } }
