import { field } from '@/flow'

/** A development project is led by an area's engineers or by the company's. */
export const areaProject = '8a8acee278e99fad0178f38e2b9600f9'
export const companyProject = '8a8acee278e99fad0178f38e2b9600fa'
export const areaFlagNames = { [areaProject]: '区域项目', [companyProject]: '非区域项目' }
export const areaflag = field.select('是否区域', areaFlagNames)
