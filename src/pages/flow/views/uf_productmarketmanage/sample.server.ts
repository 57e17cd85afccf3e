import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { jtcgtext: '', reason: '两款新品计划下季度在华东上市' },
  tables: { uf_productmm_cild: [{ jtcg: '否' }, { jtcg: '是' }] },
}
