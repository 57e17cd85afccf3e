import type { Sample } from '@gateway/sample'
import { personId, unitId } from '@gateway/tables/company'

const leader = '8a8adb1d392960830139297434e80293'
const [fair, good] = ['8a8acee27a0d5a88017a12bf5d2a1597', '8a8acee27a0d5a88017a12bf5d2a1598']
const department = unitId(3)
const cadre = (n: number, exttextfield26: string) => ({
  id: `team-cadre-${n}`,
  objname: ['顾承志', '孟雅楠', '邵立群'][n]!,
  extrefobjfield12: department,
  exttextfield26,
})

export const sample: Sample = {
  main: {
    reason: '年度干部班子考评',
    yjbm: department,
    fgld: personId(4),
    zjysnums: 1,
    fzjnums: 2,
    kpjg: '文化认同:较好;工作实绩:一般;领导能力:较好;带头作用:较好。',
    whrtrlzybpf: 92,
    whrtztpj: 93,
    whrtpjyj: good,
    gzsjqlzybpf: 86,
    gzsjqztpj: 85,
    gzsjqpjyj: fair,
    gzsjhlzybpf: 88,
    gzsjhztpj: 89,
    gzsjhpjyj: fair,
    ldnlqlzybpf: 90,
    ldnlqztpj: 91,
    ldnlqpjyj: good,
    ldnlhlzybpf: 92,
    ldnlhztpj: 92,
    ldnlhpjyj: good,
    dtzylzybpf: 93,
    dtzyztpj: 94,
    dtzypjyj: good,
  },
  layouts: {
    '8a8acee27a1b5dda017a1cce6b11117e': { main: { zjysnums: '', fzjnums: '' } },
    '8a8acee27d3c7b88017d457ab5cb58e5': { main: { fgld: leader } },
  },
  others: {
    humres: [
      { id: leader, objname: '韩振邦' },
      cadre(0, '8a8acee272fa9c6c0172fe0528c057e5'),
      cadre(1, '8a8acee272fa9c6c0172fe0528c057e6'),
      cadre(2, '8a8acee272fa9c6c0172fe079bc058b2'),
    ],
  },
}
