/*
 * Fills the material substitution with two grades and a reason.
 */
import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { oldmaterial: '重质碳酸钙 800目', newmaterial: '重质碳酸钙 1000目', reason: '矿区检修，供货中断两周，小试结果合格。' },
}
