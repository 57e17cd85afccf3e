import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { oldphone: '15400120034', newphone: '15400560078' } }
