import { defineForm, field } from '@/flow'

/** The report of an analysis in the laboratory. */
export default defineForm('uf_analizereport', {})
  .outline({ samplename: field.text('样品名称'), conclusion: field.longText('分析结论') })
  .workflow('8a8ad09447280afd01472933b5220e92', '分析报告')
