import { defineForm, field } from '@/flow'

/** Admits a project. */
export default defineForm('uf_projectaccess', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8ad0944e3db7f6014e7188db4f0f3e', '项目准入申请')
