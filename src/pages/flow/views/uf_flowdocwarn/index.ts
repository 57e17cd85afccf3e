import { defineForm, field } from '@/flow'
import { documentField } from '../shared/documents'

/** Sends somebody to a regulation that was published. It is read, and then collected or deleted. */
export default defineForm('uf_flowdocwarn', {
  doc: documentField('文档标题'),
  createdate: field.date('发布日期'),
  reminded: field.person('被提醒人'),
  content: field.richText('文档正文'),
}).workflow('8a8ad0205c15b6b8015c762f4f337a2a', '制度流程文档提醒流程', {
  '*': { hideButtons: ['back', 'submit', 'forward'] },
  '8a8ad0205c15b6b8015c75efea2c36e6': { hide: ['reminded'] },
  '8a8ad0205c15b6b8015c763253857c71': {},
})
