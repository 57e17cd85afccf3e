import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

export const sample: Sample = {
  main: { currentman: personId(2), totalnum: 58.5, reason: '美丽乡村客户年度考核' },
  tables: {
    uf_mlxccheck_sub: [
      { checkman: personId(3), score: 28.5 },
      { checkman: personId(4), score: 30 },
      { checkman: personId(2), score: '' },
    ],
  },
}
