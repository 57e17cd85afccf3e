import { defineForm } from '@/flow'

/** Sets the days on which an employee works. */
export default defineForm('uf_staff_workday', {}).outline().workflow('8a8acee27ca74b46017ca75d1e710459', '员工工作日申请')
