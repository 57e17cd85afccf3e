import { defineForm, field } from '@/flow'

/** A report on a product under development. */
export default defineForm('uf_prorep', {})
  .outline({ projectname: field.record('项目名称'), content: field.longText('报告内容') })
  .workflow('8a8ad09445abdf3b0145ca1a06b134cd', '产品报告', {
    '8a8acee271294e6d0171340f2bb06fb1': {},
    '8a8acee271294e6d01713423f3b2718a': {},
    '8a8acee27cc5b16c017cc6071da62d13': {},
    '8a8acee27d5b51b2017d5baf9cb82344': {},
    '8a8ad09445abdf3b0145ca2938c54608': {},
    '8a8ad09445abdf3b0145cbcd0045579d': {},
    '8a8ad09445f3fe090145f5068cd14f26': {},
  })
