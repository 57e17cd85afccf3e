import { defineForm, field } from '@/flow'

/** Enrols a customer for electronic signing. */
export default defineForm('uf_custsignfile', {
  customer: field.customer('客户'),
  dept: field.department('审核归口事业部'),
  legalman: field.text('法人'),
  legalmanid: field.text('法人身份证号'),
  cardfile: field.files('法人身份证'),
  ifthreecert: field.yesNo('是否三证合一'),
  certificateno: field.text('营业执照号码', { pattern: '^[A-Za-z0-9]' }),
  taxno: field.text('税务登记证号'),
  orgno: field.text('组织机构代码'),
  certificatefile: field.files('营业执照附件'),
  signphone: field.text('签章授权手机号(与授权书中一致)'),
  signfile: field.files('签章授权书'),
}).workflow('8a8ad0c35f9453a9015f949a39ab1b8c', '客户电子签章申请流程', {
  '8a8ad0c35f9453a9015f949752a11a03': { hide: ['ifthreecert', 'taxno', 'orgno'], edit: ['legalmanid', 'certificateno', 'signphone'] },
  '8a8ad0c35d364549015d44d856357837': {},
})
