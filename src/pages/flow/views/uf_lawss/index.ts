import { defineForm, field } from '@/flow'

/** Asks to bring a lawsuit. */
export default defineForm('uf_lawss', {})
  .outline({ casename: field.text('案件名称'), opponent: field.text('对方当事人'), claimamount: field.money('诉讼标的额') })
  .workflow('8a8ad0944fb54b65014fcb10530c3c49', '诉讼申请', {
    '8a8ad0944fb54b65014fcaf0c8f33bc1': {},
    '8a8ad0944fb54b65014fcaf287d93bcd': {},
    '8a8ad0944fb54b65014fcaf6acd23be2': {},
    '8a8ad0944fb54b65014fcafa138d3bef': {},
    '8a8ad0944fb54b65014fcb05975d3c20': {},
    '8a8acee27c846bff017c8ebc93973098': {},
    '8a8acee281dd2eaa0181f0872c4f0385': {},
  })
