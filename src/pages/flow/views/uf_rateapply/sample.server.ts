import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { begindate: inDays(1), enddate: inDays(31), rate: 6.5, reason: '开发商以商票结算工程款，客户申请背书支付涂料货款' },
  choices: { source1: { developer: '开发商开具', endorsed: '背书转让' }, kinds: { commercial: '商业承兑汇票' } },
}
