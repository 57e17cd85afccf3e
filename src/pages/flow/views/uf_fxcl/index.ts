import { assumed, decisive, defineForm, field, fillFrom, onAnyFailure, otherThan, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

export const withoutRegion = '8a8acee282677631018268d469a54ab8'

/** A subsidy for displays in stores, with what its finished plans came to. */
export default defineForm('uf_fxcl', {
  ...assumed({ custname: field.customer('客户名称') }),
  ...decisive({ amount: field.money('申请补贴金额') }),
  clzclx: field.select('陈列支持类型'),
  qykjsm: field.longText('区域空间说明'),
  sjbtje: field.money('实际补贴金额'),
  sjmds: field.integer('实际门店数'),
})
  .outline()
  .asks<typeof lookups>()
  .workflow('8a8acee2723694b2017239f7cd6c46af', '门店陈列补贴申请', {
    '*': { doAfterGetData: showWhen('clzclx', otherThan(withoutRegion), 'qykjsm') },
    '8a8acee2723694b2017239f63c0a4644': {
      doAfterGetData: fillFrom(({ find }) => onAnyFailure(find.finishedPlans(), undefined), ['sjbtje', 'sjmds']),
    },
    '8a8acee2723694b2017239e183f631fe': {},
    '8a8acee2723694b2017239e52ab236ff': {},
    '8a8acee2723694b2017239e5d03541b9': {},
    '8a8acee2723694b2017239e81f51448c': {},
    '8a8acee2723694b2017239f74c454692': {},
  })
