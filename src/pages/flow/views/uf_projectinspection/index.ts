import { defineForm, field } from '@/flow'

/** An inspection of a building site. */
export default defineForm('uf_projectinspection', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8acee27287298a0172886760c024a0', '项目巡检')
