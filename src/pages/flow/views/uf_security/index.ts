import { defineForm, field } from '@/flow'

/** A matter of works security. */
export default defineForm('uf_security', {})
  .outline({ place: field.text('地点'), content: field.longText('事项内容') })
  .workflow('8a8ad094476b70c5014772099bbd0f7a', '安全保卫申请', {
    '8a8ad094476b70c5014771f3698c0d7a': {},
    '8a8ad094476b70c5014771f67b410dac': {},
    '8a8ad094476b70c5014771f993eb0df2': {},
    '8a8ad094476b70c501477af5da387df6': {},
    '8a8ad094476b70c501477affec0a7ed2': {},
    '8a8ad094476b70c501478f3cf9774b7a': {},
    '8a8ad0944a0e349b014a27a28e226a5c': {},
    '8a8ad0944a70420c014a7606d1b56035': {},
  })
