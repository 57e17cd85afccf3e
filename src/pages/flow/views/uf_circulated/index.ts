import { defineForm, field } from '@/flow'
import { approvalType } from '../shared/documents'

/** Circulates a document that came from outside, and collects three opinions on it. */
export default defineForm('uf_circulated', {
  circulatednum: field.text('传阅编号'),
  name: field.person('发起人'),
  units: field.text('发文单位'),
  filetittle: field.text('文件标题'),
  articleday: field.date('收文日期'),
  maincontent: field.longText('主要内容'),
  attachment: field.files('文件附件'),
  fileno: field.text('文件号'),
  whetheror: field.select('董事长阅签', '8a8ad09448964a7c01489c7e6f6d093e'),
  sptype: approvalType,
  reader: field.people('传阅人'),
  huanopinion: field.text('环安部意见'),
  centeropinion: field.text('运营中心意见'),
  opinionofch: field.text('董事长意见'),
}).workflow('8a8ad09447aec4a60148350c07776daf', '外来文件传阅单流程', {
  '8a8ad09447aec4a6014834fdea6e6c7b': {},
  '8a8ad09447aec4a6014834ff4c7e6cac': { edit: ['huanopinion!'] },
  '8a8ad09447aec4a60148352f879a71e1': { edit: ['centeropinion!'] },
  '8a8ad09447aec4a6014835042c4c6d47': { edit: ['opinionofch!'] },
  '8a8ad09447aec4a6014834ffcedd6ccf': {},
})
