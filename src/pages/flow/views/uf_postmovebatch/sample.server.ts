import type { Sample } from '@gateway/sample'

const moves = (...codes: string[]) => ({ uf_postmovebatch_sub: codes.map(newcostcenterno => ({ newcostcenterno })) })

export const sample: Sample = {
  main: { reason: '华东大区组织调整，相关人员随业务划转' },
  tables: moves('0170086011', '0170086012'),
  refused: { 'cost-centre-check': { tables: moves('0170086011', '0170086099') } },
  others: { uf_costcenterbisync: ['0170086004', '0170086011', '0170086012'].map(codeid => ({ codeid })) },
}
