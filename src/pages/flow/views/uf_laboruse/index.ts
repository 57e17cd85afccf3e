import { defineForm, field } from '@/flow'

/** Asks for labour. */
export default defineForm('uf_laboruse', {})
  .outline({ post: field.post('用工岗位'), neednum: field.integer('用工人数'), startdate: field.date('用工开始日期') })
  .workflow('8a8ad09447aec4a60147fb179c2d3279', '用工申请')
