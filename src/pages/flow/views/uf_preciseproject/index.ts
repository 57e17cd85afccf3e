import { defineForm, field } from '@/flow'

/** Marks a project for close pursuit. */
export default defineForm('uf_preciseproject', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8acee27431078f017432a418ff4c3f', '精准项目申请')
