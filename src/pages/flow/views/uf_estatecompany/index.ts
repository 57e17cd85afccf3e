import { defineForm, field } from '@/flow'

/** Records a property developer. */
export default defineForm('uf_estatecompany', {
  province: field.select('省份'),
})
  .outline({ companyname: field.text('地产公司名称') })
  .workflow('8a8ad09445633e9b01456874e7a14f13', '地产公司信息申请')
