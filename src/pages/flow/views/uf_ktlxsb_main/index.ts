import { defineForm, field } from '@/flow'

/** Declares a new improvement topic. */
export default defineForm('uf_ktlxsb_main', {})
  .outline({ projectname: field.text('课题名称') })
  .workflow('8a8acee2711a7bcd01711aa29ba010bc', '课题立项申报')
