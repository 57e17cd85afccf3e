import { defineForm, field } from '@/flow'

/** Asks for an invoice to be issued. */
export default defineForm('uf_flgskplc', {})
  .outline({ custname: field.text('客户名称'), amount: field.money('开票金额') })
  .workflow('ff8080816bfebd47016c03117e5e0306', '开票申请', {
    '4028998174541c330174544d666c0386': {},
    '8a8acee27444f72c0174452a6fa30602': {},
    '8a8acee27444f72c0174452de273067a': {},
    '8a8acee27444f72c0174453299e60785': {},
    '8a8acee277244dc301773922813973eb': {},
  })
