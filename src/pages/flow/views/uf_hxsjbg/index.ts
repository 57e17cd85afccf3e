import { defineForm, field } from '@/flow'

/** The report of an audit. */
export default defineForm('uf_hxsjbg', {})
  .outline({ xmmc: field.text('审计项目'), neirong: field.longText('报告内容') })
  .workflow('8a8acee2763fe70a017640641561226e', '审计报告')
