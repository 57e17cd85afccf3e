import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    casename: '货款买卖合同纠纷',
    opponent: '苏州锦程装饰工程有限公司',
    claimamount: 386000,
    reason: '货款逾期一年，多次催收未果，申请起诉',
  },
}
