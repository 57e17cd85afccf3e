/**
 * Questions and answers about signing contracts, kept as constant data in the order of the array.
 * `body` is HTML, so a literal `<` in a text must be escaped.
 */
interface Question {
  head: string
  /** Markup. */
  body: string
  open?: boolean
  /** Stays as it is, open or closed. */
  disabled?: boolean
}

export const questions: Question[] = [
  {
    head: '合同为什么签署不成功？',
    body: `<ol>
      <li>签署人的姓名、身份证号和手机号须与实名认证一致。</li>
      <li>企业名称须与营业执照一致，更名后请先办理客户信息变更。</li>
      <li>有个人或担保人的合同，各方都签署后才算完成。</li>
    </ol>`,
    open: true,
  },
  {
    head: '客户收不到签署短信怎么办？',
    body: '<p>请客户先查看被拦截的短信。仍未收到时，可在合同详情中复制签署链接发给客户，或点击“重发未签短信”。</p>',
  },
  { head: '签章授权手机号有误怎么办？', body: '<p>请联系事业部订单助理撤回合同，更正手机号后重新发起签署。</p>' },
  { head: '签署完成后为什么还是“待归档”？', body: '<p>各方签署后，合同由事业部订单助理核对并归档，随后进入“签约完成”。</p>' },
]
