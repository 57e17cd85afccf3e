import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { custname: '装修中的小林', cardholder: '林晓', refundmoney: [398, 796], refundreason: '多买的两桶未开封，已退回仓库' },
  choices: { fromweb: { flagship: '官方旗舰店', outlet: '家装专营店' } },
}
