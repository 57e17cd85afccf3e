import { defineForm, field } from '@/flow'

/** A project's show flat. */
export default defineForm('uf_projectshowroom', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8ad0a03f5fae59013f754f56e6487b', '项目样板房申请')
