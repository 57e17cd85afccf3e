import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { applyreasoon: '客户已签订经销合同，需要登录订单系统自助下单、对账。', carryout: '帐号已建好，审批通过后启用。' },
  choices: { applytype: { 'new-account': '开通帐号', reset: '重置密码' } },
}
