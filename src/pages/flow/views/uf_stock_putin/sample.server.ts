import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { suppname: '南通华建树脂有限公司', material: '苯丙乳液', reason: '货物已到厂，检验合格，申请入库。' },
}
