import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { remark: '<p>上月一笔成品运费误记入制造费用，申请反关账，调整至销售费用。</p>' } }
