import { defineForm, field } from '@/flow'

/** Verifies an engineering project. */
export default defineForm('uf_gcxmyz', {})
  .outline({ projectname: field.text('项目名称'), projectaddress: field.text('项目地址'), result: field.longText('验证结果') })
  .workflow('8a8acee26d24932c016d3e39dcd6005f', '工程项目验证')
  .workflow('8a8acee273040c270173099457833e52', '工程项目验证')
  .layouts({
    '8a8acee26d24932c016d3e36ecaf003b': {},
    '8a8acee26d24932c016d3e3862e7004c': {},
    '8a8acee26d24932c016d3e7c9c1c0692': {},
    '8a8acee273040c27017309a5f0ee4278': {},
    '8a8acee273040c27017309a68db7428d': {},
    '8a8acee273040c27017309a7c6c64496': {},
  })
