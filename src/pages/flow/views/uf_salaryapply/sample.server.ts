import type { Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const monthly = '8a8ad094581fd5b40158d7007cad387d'
const [mixing, filling] = [unitId(21), unitId(22)]
const byWorkshop = (pay: (heads: number) => object) => [
  { dept: mixing, ...pay(46) },
  { dept: filling, ...pay(18) },
]

/** The wages of a department of so many people. */
function wagesOf(rs: number) {
  const yfgz = 8000 * rs
  const deducted = { ylbx: 160 * rs, ylaobx: 640 * rs, sybx: 40 * rs, gjj: 560 * rs, glsds: 48 * rs, gh: 10 * rs, kqcfje: 150 }
  const qfgz = Object.values(deducted).reduce((rest, amount) => rest - amount, yfgz)
  return { rs, yfgz, ...deducted, gzzr: 0, jk: 0, khhz: 0, wyjj: 0, qtshkk: 0, qfgz, zhrs: 1, zhje: 6542, bcsjff: qfgz - 6542 }
}
function bonusesOf(nums: number) {
  const sfje = 11_640 * nums
  return { nums, rjnzj: 12_000, yfje: 12_000 * nums, ykgs: 360 * nums, jz: 0, sfje, zhrs: 0, zfjr: 0, zzsfje: sfje }
}

export const sample: Sample = {
  main: { paytype: monthly, reason: '考勤与考核已核对，请审批发放' },
  tables: { uf_salaryapply_wages: byWorkshop(wagesOf), uf_salaryapply_yearend: byWorkshop(bonusesOf) },
  choices: { paytype: { [monthly]: '月度工资', 'year-end': '年终奖' } },
}
