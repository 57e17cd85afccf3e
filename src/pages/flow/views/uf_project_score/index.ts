import { defineForm, field } from '@/flow'

/** Scores a development project. */
export default defineForm('uf_project_score', {})
  .outline({ projectname: field.record('项目名称'), score: field.number('项目得分') })
  .workflow('8a8ad09446cd040f0146d7575abf3229', '研发项目评分')
