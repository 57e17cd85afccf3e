import { defineForm, field } from '@/flow'

/** Changes the scope, dates or people of a development project. */
export default defineForm('uf_devprojectchange', {})
  .outline({ projectname: field.record('项目名称'), changecontent: field.longText('变更内容') })
  .workflow('8a8acee2721afa36017226a1d238582c', '研发项目变更')
