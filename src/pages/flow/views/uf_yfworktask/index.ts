import { defineForm, field } from '@/flow'

/** A task of work within a development project. */
export default defineForm('uf_yfworktask', {})
  .outline({ projectname: field.record('项目名称'), planwork: field.longText('工作内容'), planenddate: field.date('计划完成日期') })
  .workflow('8a8ad094459266d101459c188436230e', '研发工作任务')
