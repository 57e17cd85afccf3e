import type { Sample } from '@gateway/sample'

const companies = {
  '8a8ad09449e0222b0149e5e2cc0313f7': '恒澜达涂料总公司',
  '8a8ad09449e0222b0149e5e2cc0313f8': '恒澜达涂料（上海）公司',
  '8a8ad09449e0222b0149e5e2cc0313f9': '恒澜达涂料（成都）公司',
}

export const sample: Sample = {
  main: {
    rcompany: '8a8ad09449e0222b0149e5e2cc0313f8',
    reason: '补充上海公司月末付款资金',
    dfysbz: '无应收往来',
    dfyfbz: '应付总公司往来款',
  },
  layouts: { classification: { main: { choicetype: '' } } },
  choices: {
    pcompany: companies,
    rcompany: companies,
    choicetype: {
      '8a8ad094498374170149880ce194117f': '总公司拨付上海公司',
      '8a8ad094498374170149880ce1941180': '总公司拨付成都公司',
      '8a8ad094498374170149880ce1941181': '上海公司上划总公司',
      '8a8ad094498374170149880ce1941182': '成都公司上划总公司',
      '8a8ad094498374170149880ce194117e': '公司内部划拨',
    },
  },
}
