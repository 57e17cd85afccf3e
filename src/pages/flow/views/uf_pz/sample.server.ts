import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: ['计提本月成品运费', '结转上海工厂包装桶盘盈', '摊销经销商门头制作费'] } }
