import { defineForm, field } from '@/flow'

/** Confirms a project's acceptance. */
export default defineForm('uf_acceptanceconfirm', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8acee2727fd5ce017282274cf21083', '项目验收确认')
