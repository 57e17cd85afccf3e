import { defineForm, field } from '@/flow'

/** Registers a dealer's distributor. */
export default defineForm('uf_distributor', {})
  .outline({ distributor: field.text('分销商名称'), custname: field.customer('客户名称') })
  .workflow('8a8ad0b362654ce80162a427abe17027', '分销商申请')
