import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { ddyy: '竞品报价低于我方成本价。', zbpp: '华彩涂料', reason: '项目已开标，我方未中标' },
  choices: {
    bglx: {
      '8a8ad0de67a0b5170167de54219e1969': '项目状态变更',
      '8a8ad0de67a0b5170167de54219e1968': '经销商变更',
      '8a8acee274b435b60174b4c6eb72318e': '项目名称变更',
      '8a8acee27abd7fab017abde9072b259b': '开票公司及利润中心变更',
    },
    oldxmzt: { pursued: '跟进中' },
    oldgjjd: { bidding: '投标阶段' },
    newxmzt: { '8a8ad0a03d240e14013d28e821e71f24': '丢单' },
    newbqxmzt: { '8a8ad094456d04c101456d76b7cc04c8': '丢单' },
    newgjjd: { '8a8ad0a03b891d51013b945dc66d4551': '跟进结束' },
  },
}
