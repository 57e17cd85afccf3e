import { type Field, field, showBy } from '@/flow'

const criteria = {
  young: '年轻化',
  internet: '互联网思维',
  owner: '老板亲自经营',
  showroom: '展厅',
  turnover: '年度营业额',
  contract: '签订年度合同额',
  capital: '资金实力',
  team: '团队人数',
  reply: '客户答辩',
}
const total = '总分'

/** The labels of the scores, for each type of customer. */
const groups = {
  a: {
    asseyoung: criteria.young,
    asseintel: criteria.internet,
    asseceo: criteria.owner,
    asseshowroom: criteria.showroom,
    asseyear: criteria.turnover,
    assesignyearnum: criteria.contract,
    assecapital: criteria.capital,
    asseteam: criteria.team,
    assereply: criteria.reply,
    assetotal: total,
  },
  // What these rate is not known; they go by the numbers of their columns.
  b: {
    int013: '评分项013',
    int012: '评分项012',
    int011: '评分项011',
    int007: '评分项007',
    int009: '评分项009',
    int008: '评分项008',
    int004: '评分项004',
    int006: '评分项006',
    int003: '评分项003',
    int001: '评分项001',
  },
  c: {
    custyoung: criteria.young,
    custintel: criteria.internet,
    custceo: criteria.owner,
    custreply: criteria.reply,
    custcapital: criteria.capital,
    custyear: criteria.turnover,
    custsignyearnum: criteria.contract,
    custretail: '零售能力',
    custteam: criteria.team,
    custtotal: total,
  },
  d: {
    nqhpf: criteria.young,
    glwswpf: criteria.internet,
    ceopf: criteria.owner,
    zpgypf: '招聘雇员',
    ndyyepf: criteria.turnover,
    qdndhtpf: criteria.contract,
    xjlslpf: '现金流实力',
    ddrspf: criteria.team,
    khdmpf: '客户店面',
    wsjzf: total,
  },
  e: {
    young1p1: criteria.young,
    intel1p1: criteria.internet,
    ceo1p1: criteria.owner,
    operating1p1: '运营能力',
    showroom1p1: criteria.showroom,
    year1p1: criteria.turnover,
    signyearnum1p1: criteria.contract,
    capital1p1: criteria.capital,
    team1p1: criteria.team,
    reply1p1: criteria.reply,
    total1p1: total,
  },
  f: {
    youngltpf: criteria.young,
    intelltpf: criteria.internet,
    ceoltpf: criteria.owner,
    bltpf: '业务能力',
    yearltpf: criteria.turnover,
    signyearnumltpf: criteria.contract,
    capitalltpf: criteria.capital,
    teamltpf: criteria.team,
    replyltpf: criteria.reply,
    showroomltpf: criteria.showroom,
    totalltpf: total,
  },
}
type Score = { [G in keyof typeof groups]: keyof (typeof groups)[G] }[keyof typeof groups]
const keysOf = (group: object) => Object.keys(group) as Score[]

export const typeScoreFields = Object.fromEntries(
  Object.values(groups)
    .flatMap(group => Object.entries(group))
    .map(([key, label]) => [key, field.number(label)]),
) as Record<Score, Field>
export const typeScores = keysOf(typeScoreFields)

/** Shows the scores of the dealer's type alone. */
export const showAndHideEle = showBy(
  'customertype',
  {
    '8a8acee27e042e21017e052c05591ed1': keysOf(groups.c),
    '8a8acee27e042e21017e052c05591ed2': keysOf(groups.a),
    '8a8acee280274bb801806ecddac21305': keysOf(groups.d),
    '8a8acee280f9f8640180fe03393e31ce': keysOf(groups.e),
    '8a8acee280f9f8640180fe03393e31cf': keysOf(groups.f),
  },
  keysOf(groups.b),
)
