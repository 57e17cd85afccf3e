import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'
import { centres } from '../shared/ids'

const atCentre = { main: { area: centres.retail } }

export const sample: Sample = {
  main: {
    iforder: yesNoLists.standard.yes,
    businessprief: '亲戚家旧房翻新，墙面约 260 平方米，希望本月开工。',
    reason: '员工介绍的业务，请所属区域承接。',
  },
  refused: {
    '8a8ad0007d26f91d017d30f55c7e0feb': atCentre,
    '8a8acee2830dd4a701831226d4e05b18': atCentre,
    '8a8acee27bed8fd6017bf164a6af6242': { tables: { uf_bu_sub: [] } },
  },
  tables: {
    uf_bu_sub: [
      { wlname: '净味内墙乳胶漆', gmsl: 3, cpcjje: 2040 },
      { wlname: '抗碱封闭底漆', gmsl: 2, cpcjje: 440 },
    ],
  },
  others: { orgunit: [{ id: centres.retail, objname: '零售中心' }] },
}
