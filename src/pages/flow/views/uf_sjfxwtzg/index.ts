import { defineForm, field } from '@/flow'

/** Puts right what an audit has found. */
export default defineForm('uf_sjfxwtzg', {})
  .outline({ sjfxbt: field.text('审计发现'), zgcs: field.longText('整改措施'), zgqx: field.date('整改期限') })
  .workflow('8a8acee2763fe70a017640e952e03ada', '审计发现问题整改', {
    '8a8acee2763fe70a017641010f0347c0': {},
    '8a8acee2764abc0e01764bb9f41f278d': {},
    '8a8acee2764cdb7501764fd7a1117a00': {},
    '8a8acee27657f0000176600a61d05dad': {},
    '8a8acee27d74c44c017d8425f2761d0f': {},
  })
