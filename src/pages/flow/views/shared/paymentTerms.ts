import { field, type Holds } from '@/flow'

const inDays = '8a8acee275aa84690175abab955c51ec'
export const byProgress = '8a8acee275aa84690175abab955c51ed'
export const paymentTypes = { [inDays]: '按天数付款', [byProgress]: '按项目进度付款' }

const dayLabels = ['货到现场付款天数', '第二阶段付款天数', '项目竣工验收天数'] as const
const progressLabels = ['第一阶段项目进度(%)', '第二阶段项目进度(%)', '项目竣工验收进度(%)'] as const

/** The fields of a contract's three payments. */
export const [firstStage, secondStage, lastStage] = [field.number(dayLabels[0]), field.number(dayLabels[1]), field.number(dayLabels[2])]

/** The three stages count days, unless the type of payment says that they count the project's progress. */
export const labelStages =
  <T extends string, S extends string>(type: T, stages: [S, S, S]) =>
  ({ formData, label }: NoInfer<Holds<T | S>> & { label: (texts: {}) => void }) => {
    const labels = formData[type] === byProgress ? progressLabels : dayLabels
    label(Object.fromEntries(stages.map((stage, n) => [stage, labels[n]])))
  }
