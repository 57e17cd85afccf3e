import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { byxx: '华东理工大学', sqrjg: '江苏南通', rzsj: inDays(-170) },
  tables: { uf_xyjsqzb: [{ yyrq: inDays(3) }] },
  choices: {
    'uf_xyjsqzb.yydx': { 'tutor-product': '产品经理 周敏' },
  },
}
