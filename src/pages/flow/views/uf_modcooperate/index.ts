import { defineForm, field } from '@/flow'

/** Changes the cooperation on a project. */
export default defineForm('uf_modcooperate', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8acee272b57a330172bb38177b08bf', '项目合作变更申请')
  .workflow('8a8acee26b98726f016bb6ffd0934179', '项目合作变更申请')
