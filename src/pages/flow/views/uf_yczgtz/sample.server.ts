/*
 * Fills the anomaly notice with a problem, measures and reason.
 */
import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    problem: '灌装二线抽检的三桶净含量低于标示值。',
    measures: '校准灌装秤，复称当班产品，每两小时抽检一次。',
    reason: '巡检发现计量偏差',
  },
}
