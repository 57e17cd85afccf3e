import { assumed, defineForm, field, showWhen } from '@/flow'

const rentsAway = '8a8ad02047ba48ad0147c2fa46d11af9'

/** An employee asks for a rent subsidy. */
export default defineForm('uf_rentsubsidies', {
  ygtype: field.select('员工类型'),
  rentprovince: field.select('租房省份'),
  rentcity: field.select('租房城市'),
  citytype: field.select('城市类型'),
  rentaddress: field.text('租房地址'),
  ...assumed({ begindate: field.date('补贴开始日') }),
})
  .outline({ amount: field.money('补贴金额') })
  .workflow('8a8ad0944227ea0f01422ca925417351', '租房补贴申请', {
    '*': { doAfterGetData: showWhen('ygtype', rentsAway, ['rentprovince', 'rentcity', 'citytype', 'rentaddress']) },
  })
