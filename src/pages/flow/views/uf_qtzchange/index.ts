import { defineForm, field, showBy } from '@/flow'

const customer = '8a8acee276dc68b70176e0f4e7683249'
const distributor = '8a8acee276dc68b70176e0f4e768324a'
const craftsman = '8a8acee276dc68b70176e0f4e768324b'

/** Changes what the renovation service has recorded of a customer, a distributor or a craftsman. */
export default defineForm('uf_qtzchange', {
  xgtype: field.checks('变更类型', { [customer]: '客户信息', [distributor]: '分销商信息', [craftsman]: '师傅信息' }),
  custid: field.text('客户编号'),
  newcustid: field.text('新客户编号'),
  cust1: field.record('客户名称'),
  newcustname: field.text('新客户名称'),
  newcustname1: field.text('新客户全称'),
  linkman: field.text('联系人'),
  newlinkman: field.text('新联系人'),
  phone: field.text('联系电话'),
  newphone: field.text('新联系电话'),
  fxs: field.record('分销商'),
  fxslxr: field.text('分销商联系人'),
  newfxslxr: field.text('新分销商联系人'),
  fxsphone: field.text('分销商电话'),
  newfxsphone: field.text('新分销商电话'),
  jlsf: field.record('师傅'),
  jlsfphone: field.text('师傅电话'),
  newjlsfphone: field.text('新师傅电话'),
})
  .outline()
  .workflow('8a8acee276dc68b70176e0b240e6007e', '速居信息变更', {
    '*': {
      doAfterGetData: showBy('xgtype', {
        [customer]: ['custid', 'newcustid', 'cust1', 'newcustname', 'newcustname1', 'linkman', 'newlinkman', 'phone', 'newphone'],
        [distributor]: ['fxs', 'fxslxr', 'newfxslxr', 'fxsphone', 'newfxsphone'],
        [craftsman]: ['jlsf', 'jlsfphone', 'newjlsfphone'],
      }),
    },
  })
