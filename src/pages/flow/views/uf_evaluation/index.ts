import { defineForm, field } from '@/flow'

/** Evaluates a result of development. */
export default defineForm('uf_evaluation', {})
  .outline({ projectname: field.record('项目名称'), conclusion: field.longText('评价结论') })
  .workflow('8a8ad094461da720014622ad49ab1505', '研发评价')
