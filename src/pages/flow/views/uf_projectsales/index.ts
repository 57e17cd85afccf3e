import { defineForm, field } from '@/flow'

/** What is sold to a project. */
export default defineForm('uf_projectsales', {})
  .outline({ projectname: field.text('项目名称'), amount: field.money('销售金额') })
  .workflow('8a8ad0205dd4c9b5015dde2f9d35790f', '项目销售申请')
