import { decisive, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const batch = defineForm('uf_postmovebatch', {
  uf_postmovebatch_sub: field.table('调动明细', {
    ...decisive({ changeman: field.person('调动人'), oldpost: field.post('原岗位'), newpost: field.post('新岗位') }),
    newcostcenterno: field.text('新成本中心编码'),
  }),
})
  .outline()
  .asks<typeof lookups>()

const alwaysChecked = '0170086004'

async function checkCostCentres({ rows, find, refuseIf }: PageOf<typeof batch>) {
  const codes = [...new Set([alwaysChecked, ...rows('uf_postmovebatch_sub').map(row => row.newcostcenterno)])].filter(Boolean)
  const known = (await find.knownCostCentres(codes)).map(({ codeid }) => codeid)
  const msg = codes.filter(code => !known.includes(code)).join()
  refuseIf(!!msg, `${msg} 成本中心编码不存在，请重新选择!`)
}

/** Moves several employees at once, each to a cost centre that exists. */
export default batch.workflow('8a8acee2763185900176384d97182368', '批量岗位调动', {
  any: {},
  'cost-centre-check': { task: '填写并核对新的成本中心', edit: ['uf_postmovebatch_sub.newcostcenterno'], submitBefore: checkCostCentres },
})
