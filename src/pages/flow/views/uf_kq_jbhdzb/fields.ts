import { assumed, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

export const overtime = defineForm('uf_kq_jbhdzb', {
  ...assumed({ reqman: field.person('申请人') }),
  seclevel: field.integer('安全级别'),
  uf_kq_jbhdzib: field.table('加班明细', {
    reqman: field.person('加班人'),
    ktart: field.select('加班类型'),
    beintime: field.dateTime('开始时间'),
    endtime: field.dateTime('结束时间'),
    jbsc1: field.number('加班时长（小时）'),
    seclevel: field.integer('安全级别'),
    zbanc: field.text('不限时长标记'),
  }),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof overtime>

export const demand = '下班前发起并审核完上个月考勤流程！'
export const startsOf = ({ rows }: Page) => rows('uf_kq_jbhdzib').map(row => row.beintime)
