import { defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

export const revision = defineForm('uf_xbhxdzdlc', {
  iszxg: field.yesNo('是否修改', 'staff'),
  fjxgh: field.files('修改后的附件'),
  opinion: field.longText('最新会签意见'),
  opinionall: field.longText('会签意见'),
  opinionallText: field.longText('会签意见', { saved: false }),
  xghqr: field.yesNo('是否有不同意见', 'staff'),
  xghqyj: field.longText('不同意见'),
  xghqyjText: field.longText('不同意见', { saved: false }),
  zdhqyjhf: field.longText('会签意见回复'),
})
  .outline({ zdmc: field.text('制度名称'), xbsm: field.longText('修编说明') })
  .asks<typeof lookups>()
export type Page = PageOf<typeof revision>
