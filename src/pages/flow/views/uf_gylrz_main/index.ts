import { defineForm, field } from '@/flow'

/** Takes on an employee of the supply chain. */
export default defineForm('uf_gylrz_main', {})
  .outline({ name: field.text('姓名'), post: field.post('入职岗位'), entrydate: field.date('入职日期') })
  .workflow('8a8acee277d300710177d30a8c550251', '供应链入职流程')
