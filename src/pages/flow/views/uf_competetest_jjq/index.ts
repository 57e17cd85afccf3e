import { defineForm, field } from '@/flow'

/** Has a competitor's furniture paint tested. */
export default defineForm('uf_competetest_jjq', {})
  .outline({ proname: field.text('竞品名称'), testitem: field.longText('测试项目') })
  .workflow('8a8acee279ea7a560179eae457ff522e', '家具漆竞品测试')
