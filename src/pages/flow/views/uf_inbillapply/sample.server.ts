import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { drawer: '宁波安居建材有限公司', amount: 200000, expiredate: inDays(180), reason: '客户以银行承兑汇票支付外墙涂料货款' },
}
