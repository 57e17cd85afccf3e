import type { Sample } from '@gateway/sample'

const change = { oldsupp: 'old-carrier', newsupp: 'new-carrier' }

export const sample: Sample = {
  tables: {
    uf_transsupp_sub: [
      { ...change, listno: '10', oldtransmoney: 4800, newtransmoney: 4500 },
      { ...change, listno: '20', oldtransmoney: 2600, newtransmoney: 2450 },
    ],
  },
  choices: {
    'uf_transsupp_sub.orderno': { 'resin-order': '4500021876' },
    'uf_transsupp_sub.oldsupp': { 'old-carrier': '杭州远景物流有限公司', 'new-carrier': '上海安捷快运有限公司' },
  },
}
