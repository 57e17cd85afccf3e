import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    suppname: '南通华建树脂有限公司',
    material: '苯丙乳液',
    defect: '固含量 45.2%，低于标准下限 47%。',
    reason: '来料检验不合格，建议整批退货。',
  },
}
