import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { suppname: '南通华建树脂有限公司', material: '苯丙乳液', reason: '该原料目前只有一家供应商，需开发第二货源。' },
}
