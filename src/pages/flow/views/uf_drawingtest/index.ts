import { defineForm, field } from '@/flow'

/** A test of a project's drawings. */
export default defineForm('uf_drawingtest', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8acee272919923017291eb90e5047c', '图纸测试申请')
