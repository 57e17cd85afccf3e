import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { area: '省会城区', prize: 5000, jianglixm: '三季度内墙漆销量PK第一名' },
  choices: { reward: { team: '团队', person: '个人' }, fafang: { wages: '随工资发放', cash: '现金' } },
}
