import { defineForm, field } from '@/flow'
import { credittype, customerLevel, dealerName, sellcredittype } from '../shared/creditSales'

export const signingComplete = '8a8ad0f85f81229e015f944408cd4f94'

/** The agreement on which a division sells to a dealer on credit: its terms, and its text to print. */
export default defineForm('uf_deptdistrcreditcon', {
  flowno: field.text('编号'),
  distrname: dealerName('乙方'),
  distrdept: field.department('经销商归属事业部'),
  creditamount: field.money('赊销额度'),
  creditenddate: field.text('赊销有效期至'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  relateno: field.record('关联事业部经销商赊销流程', '8a8ad0944602b91b0146179ccfb77f21'),
  distrconsigndate: field.text('经销合同签订时间'),
  custlevel: customerLevel,
  credittype,
  sellcredittype,
  signstatus: field.select('签章状态', '8a8ad0f85f81229e015f9443b7584f82'),
  htmlcontent: field.richText('合同内容'),
}).workflow('8a8ad0944602b91b014617a5431b002f', '事业部经销商赊销协议打印', {
  '8a8ad09446dbc2090146efdc39e66eb4': { hide: ['htmlcontent'] },
  '8a8ad094471518e3014718ef514d08d6': {
    show: ['htmlcontent'],
    doAfterGetData: ({ formData, toast }) => toast(formData.signstatus === signingComplete ? '签章状态已完成' : '签章状态未完成'),
  },
})
