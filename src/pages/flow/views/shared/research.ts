import { assumed, field, onAnyFailure, type PageWith } from '@/flow'

export const researchProject = field.record('项目名称', '8a8ad09446456422014646a8d92a0c75')

/** The lines of a laboratory notebook, which an application test carries too. */
export const uf_labnotebooksub = field.table(
  '实验记录',
  assumed({ testitem: field.text('测试项目'), standard: field.text('技术指标'), result: field.text('测试结果') }),
)

/** Writes the server's time. When the server does not tell it, the stored one stays and the request goes on. */
export const stampIfTold =
  <K extends string>(key: K) =>
  async ({ formData, value }: PageWith<NoInfer<K>>) => {
    formData[key] = await onAnyFailure<string>(value.serverTime(), formData[key])
  }

/** A development project is led by an area's engineers or by the company's. */
export const areaProject = '8a8acee278e99fad0178f38e2b9600f9'
export const companyProject = '8a8acee278e99fad0178f38e2b9600fa'
export const areaFlagNames = { [areaProject]: '区域项目', [companyProject]: '非区域项目' }
export const areaflag = field.select('是否区域', areaFlagNames)

export const areaEngineers = ['engineerarea', 'engineerhead', 'engineerdept'] as const
export const companyEngineers = ['engineercompany', 'engineerdept1'] as const
export const engineers = {
  engineerarea: field.person('区域工程师'),
  engineerhead: field.person('总部工程师'),
  engineerdept: field.person('区域技术负责人'),
  engineercompany: field.person('公司工程师'),
  engineerdept1: field.person('技术部门审批人'),
}
