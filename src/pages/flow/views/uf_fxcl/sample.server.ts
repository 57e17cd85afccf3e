import type { Sample } from '@gateway/sample'
import { withoutRegion } from '.'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    clzclx: ['display-zone', withoutRegion],
    amount: 9000,
    sjbtje: 5600,
    sjmds: 2,
    qykjsm: '进门右侧约 6 平方米，摆放色板墙和样罐。',
    reason: '三家分销门店更新产品陈列，申请补贴。',
  },
  layouts: { '8a8acee2723694b2017239f63c0a4644': { main: { sjbtje: '', sjmds: '' } } },
  choices: { clzclx: { 'display-zone': '专区陈列', [withoutRegion]: '货架陈列' } },
  others: {
    // Each request has two plans that have ended, and one that has not.
    uf_cljh: {
      view: `select f.requestid as clzclc, p.column1 as faje, p.column2 as lcjsrq
        from uf_fxcl f, (values (3000, date('now', '-9 days')), (2600, date('now', '-2 days')), (3400, '')) p`,
    },
  },
}
