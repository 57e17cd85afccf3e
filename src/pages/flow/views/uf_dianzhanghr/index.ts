import { defineForm, field } from '@/flow'

/** Personnel matters of a store manager. */
export default defineForm('uf_dianzhanghr', {})
  .outline({ name: field.text('店长姓名'), store: field.text('门店') })
  .workflow('8a8ad09444859a4a01448c5acd6877d6', '店长人事流程')
