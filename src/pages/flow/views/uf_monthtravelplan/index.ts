import { defineForm, field } from '@/flow'

/** The trips that somebody plans for a month. */
export default defineForm('uf_monthtravelplan', {})
  .outline({ belongmonth: field.date('所属月份'), workplan: field.longText('出差计划') })
  .workflow('8a8ad0944447d7c40144482682180364', '月度出差计划')
