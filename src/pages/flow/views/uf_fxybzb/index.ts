import { defineForm, field } from '@/flow'

/** Reports a risk and what is done about it. */
export default defineForm('uf_fxybzb', {})
  .outline({ fxms: field.longText('风险描述'), ydcs: field.longText('应对措施') })
  .workflow('8a8acee2740420630174042ead470452', '风险报告')
