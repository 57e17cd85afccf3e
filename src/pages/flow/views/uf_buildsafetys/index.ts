import { defineForm, field } from '@/flow'

/** The safety of a building. */
export default defineForm('uf_buildsafetys', {})
  .outline({ place: field.text('地点'), content: field.longText('事项内容') })
  .workflow('8a8acee2729d696f0172a2333c2f396e', '建筑安全审批')
