import { defineForm, field } from '@/flow'

/** The check of a piece of equipment. */
export default defineForm('uf_equipcheck', {})
  .outline({ equipment: field.text('设备名称'), checkdate: field.date('检查日期'), result: field.longText('检查结果') })
  .workflow('8a8ad020550b99f901550ee294f47fb0', '设备检查')
