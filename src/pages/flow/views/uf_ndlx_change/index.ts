import { defineForm, field } from '@/flow'

/** Changes a project of the annual plan. */
export default defineForm('uf_ndlx_change', {})
  .outline({ projectname: field.record('项目名称'), changecontent: field.longText('变更内容') })
  .workflow('8a8acee27cb6341b017cb6a75eb42e79', '年度立项变更')
