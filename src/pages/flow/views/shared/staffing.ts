import type { Holds, Page } from '@/flow'

/** The category of staff who hand over their work, and have no customers or projects. */
export const officeStaff = '8a8ad02047ba48ad0147c2fa46d11af8'

/** Nobody leaves on or before his last working day. */
export const leavesAfterLastDay =
  (message = '离职日期不能小于或等于最后工作日期，只能大于最后工作日期，请修改后再提交') =>
  ({ formData, refuseIf }: Holds<'ckleavedate' | 'lastdate'> & Pick<Page, 'refuseIf'>) =>
    refuseIf(formData.ckleavedate <= formData.lastdate, message)
