/*
 * Fills the material switch with two emulsions and a reason.
 */
import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { oldmaterial: '苯丙乳液 BA-201', newmaterial: '苯丙乳液 BA-208', reason: '现用型号即将停产，新型号已通过中试。' },
}
