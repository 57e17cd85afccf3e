import { defineForm, field } from '@/flow'

/** What is agreed with the third company once a bid is won. */
export default defineForm('uf_thirdpartyafterbid', {})
  .outline({ project: field.text('投标项目'), threepartyname: field.text('第三方名称') })
  .workflow('8a8ad094452178d301452b2c2b7d2b43', '第三方中标后申请')
  .workflow('8a8ad094473d732b01475cdff261192e', '第三方中标后申请')
  .layouts({
    '8a8acee27084a1e1017085bd8cf31c60': {},
    '8a8acee27084a1e1017085bdd6c21c75': {},
    '8a8ad094452178d301452b5ce9b32dc7': {},
    '8a8ad094452178d301452b5dd8682de4': {},
    '8a8ad094452178d301452b5e85522df1': {},
    '8a8ad094473d732b01475ce5d70c19a8': {},
    '8a8ad094473d732b01475cf0af3b19fb': {},
    '8a8ad094473d732b01475cf88a091a49': {},
    '8a8ad0b4663315e7016637b2fc1b6ea8': {},
    '8a8ad0b4663315e7016637b333fc6eb5': {},
  })
