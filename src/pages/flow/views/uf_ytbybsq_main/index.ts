import { defineForm, field } from '@/flow'

/** Asks for samples of integrated boards. */
export default defineForm('uf_ytbybsq_main', {})
  .outline({ proname: field.record('项目名称'), ybsum: field.money('样板合计') })
  .workflow('8a8ad0205af03e28015afa5a6210566a', '一体板样板申请')
