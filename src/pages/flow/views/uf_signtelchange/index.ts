import { defineForm, field } from '@/flow'

/** Changes the mobile number with which a customer signs electronically. */
export default defineForm('uf_signtelchange', {
  applier: field.person('申请人'),
  customer: field.customer('客户名称'),
  oldphone: field.text('旧授权手机号'),
  newphone: field.text('新授权手机号'),
  newfile: field.files('新签章授权书图片'),
}).workflow('8a8ad0c35fa54dae015fbdb3240805e9', '签章授权手机号变更', {
  '8a8ad0c35fa54dae015fbdbf65570da4': { edit: ['applier'] },
  '8a8ad0c35fa54dae015fbdbf02800d55': {},
})
