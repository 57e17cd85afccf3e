import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { ckpdykbl: '-0.12%', rjpdshbl: '', cjpykjdz: '', reason: '成品仓月末盘点，盘亏主要是破损未及时报废' },
  choices: {
    pandianleixing: {
      '8a8ad0de6628dc2c0166a0289fcd11f4': '仓库盘点',
      '8a8ad0de6628dc2c0166a0289fcd11f5': '溶剂盘点',
      '8a8ad0de6628dc2c0166a0289fcd11f3': '车间盘点',
    },
  },
}
