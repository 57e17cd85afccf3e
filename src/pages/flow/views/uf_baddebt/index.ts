import { defineForm, field } from '@/flow'

/** Writes off what a customer will not pay. */
export default defineForm('uf_baddebt', {})
  .outline({ custname: field.text('客户名称'), amount: field.money('坏账金额') })
  .workflow('8a8ad094430d5161014323566d4c1257', '坏账申请', {
    '8a8ace0f7d938770017d9e6d53d423e8': {},
    '8a8acee271294e6d01712f1732683faa': {},
    '8a8acee27d79d5ce017d79d968520066': {},
    '8a8acee27f0be060017f4feab8e15275': {},
    '8a8ad094430d51610143235a22e1139c': {},
    '8a8ad094430d51610143235a625b13b0': {},
  })
