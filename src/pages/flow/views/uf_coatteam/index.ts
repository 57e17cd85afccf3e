import { defineForm, field } from '@/flow'

/** Records a team of painters. */
export default defineForm('uf_coatteam', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad0944ae6957f014b23ed15c07a60', '涂装团队申请')
