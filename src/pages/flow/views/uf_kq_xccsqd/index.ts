import { defineForm, field } from '@/flow'

/** Asks for a business trip of one of several types. */
export default defineForm('uf_kq_xccsqd', { cclx: field.select('出差类型') })
  .outline({ city: field.text('目的地'), begintime: field.date('开始日期'), endtime: field.date('结束日期') })
  .workflow('8a8ad09d3b89d504013b920ecae608ef', '出差申请单')
