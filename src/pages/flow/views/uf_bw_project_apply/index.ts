import { defineForm, field } from '@/flow'

/** Applies for an insulation project. */
export default defineForm('uf_bw_project_apply', {})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8acee26c02fe15016c22fc181470ae', '保温项目申请')
