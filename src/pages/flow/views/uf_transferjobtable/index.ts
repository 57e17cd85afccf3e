import { defineForm, field } from '@/flow'
import { daysApart } from '../shared/safety'

/** The safety training of an employee who moves to another post. */
export default defineForm('uf_transferjobtable', {
  edutime1: field.date('部门级培训时间'),
  edutime2: field.date('车间级培训时间'),
  assessdate: field.date('考核日期'),
})
  .outline()
  .workflow('8a8ad09447aec4a601483ea207b52748', '转岗安全教育', {
    '8a8ad09447aec4a601483997ff1d7f40': {},
    '8a8ad09447aec4a60148399b721c7f61': daysApart('edutime1', 'edutime2', 3, '与部门级培训间隔不足3天!'),
    '8a8ad09447aec4a60148399c4d977f82': daysApart('edutime2', 'assessdate', 30, '与车间级培训间隔不足30天!'),
    '8a8ad09447aec4a60148399d6bf87fe3': {},
    '8a8ad09447aec4a60148399e215d0004': {},
    '8a8ad09447aec4a60148399eefd80026': {},
    '8a8ad09447aec4a6014839a04f880088': {},
  })
