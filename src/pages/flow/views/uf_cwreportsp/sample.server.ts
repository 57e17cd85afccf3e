import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    reason: '第三季度合并报表已编制完成，请审批',
    bqincome: 486_200_000,
    bqcost: 330_616_000,
    bqqjfy: 98_400_000,
    bqglfy: 31_250_000,
    bqyffy: 17_860_000,
    bqcwfy: 4_120_000,
    bqlrze: 57_184_000,
    bqsdsfy: 8_577_600,
    bqjlr: 48_606_400,
    bqgmjlr: 47_150_000,
    bqkfjlr: 44_380_000,
    bqldzc: 912_000_000,
    bqfldzc: 688_000_000,
    bqldfz: 605_000_000,
    bqfldfz: 195_000_000,
    bqsyzqy: 800_000_000,
    bqzcfzl: '50.00%',
    bqmlv: '32.00%',
    bqjll: '10.00%',
    bqgdqybcl: '6.08%',
  },
}
