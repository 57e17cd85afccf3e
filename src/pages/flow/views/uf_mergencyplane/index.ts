import { defineForm, field } from '@/flow'

/** A plan for an emergency. */
export default defineForm('uf_mergencyplane', {})
  .outline({ planname: field.text('预案名称'), content: field.longText('预案内容') })
  .workflow('8a8ad094476b70c5014775f2931d456b', '应急预案审批', {
    '8a8ad094476b70c5014775d39d844479': {},
    '8a8ad094476b70c5014775d4c1244497': {},
    '8a8ad094476b70c5014775daedd444a9': {},
    '8a8ad094476b70c5014775dc10aa44c7': {},
    '8a8ad094476b70c5014775e6ee9544fa': {},
    '8a8ad094476b70c501477c143a6a1461': {},
    '8a8ad0944a0e349b014a27ed84de6b68': {},
  })
