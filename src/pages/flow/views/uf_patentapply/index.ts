import { defineForm, field } from '@/flow'

/** An application for a patent. */
export default defineForm('uf_patentapply', {})
  .outline({ patentname: field.text('专利名称'), inventor: field.text('发明人'), summary: field.longText('技术摘要') })
  .workflow('8a8ad02053cb3d5c0154c34588921eff', '专利申请')
