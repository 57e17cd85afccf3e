import { defineForm, field, showWhen } from '@/flow'

const ofState = '8a8acee27d5a5645017d5af17a081cb9'

/** Changes the record of a strategic key account. */
export default defineForm('uf_zldkhjl_mod', {
  bgtype: field.select('变更类型'),
  oldstate: field.select('原状态'),
  newstate: field.select('新状态'),
  qjbz: field.longText('情况备注'),
  fj: field.files('附件'),
})
  .outline({ custname: field.text('客户名称'), content: field.longText('变更内容') })
  .workflow('8a8acee272797f5001727a0c21a71279', '战略大客户记录变更', {
    '*': { doAfterGetData: showWhen('bgtype', ofState, ['oldstate', 'newstate', 'fj', 'qjbz']) },
    '8a8acee272797f5001727a0a51d1121a': {},
    '8a8acee272797f5001727a0af4f01226': {},
    '8a8acee272797f5001727a0dd42f128e': {},
    '8a8acee272797f5001727a0e26b4129b': {},
    '8a8acee272797f5001727a0e7494130c': {},
  })
