import { defineForm, field, isYes, type Layout, onRefusalOnly, type PageOf, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

const revision = defineForm('uf_xbhxdzdlc', {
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
type Page = PageOf<typeof revision>

/** A stored log ends each entry with a character reference, and parts the entries by a blank. */
const inLines =
  (log: 'opinionall' | 'xghqyj') =>
  ({ formData }: Page) => {
    formData[`${log}Text`] = formData[log].replaceAll(/&#10; ?/g, '\n').trimEnd()
  }

/** Whatever is not exactly the word of consent is a dissent. */
async function countersign({ opinion, userInfo, value, update }: Page) {
  if (!opinion) return
  const name = (await onRefusalOnly(value.personName(userInfo.id), '')) || userInfo.objname
  await update.appendEntry(`${name}:${opinion}`, opinion !== '同意')
}

const reading: Layout<typeof revision.fields> = {
  doAfterGetData: [showWhen('iszxg', isYes, ['iszxg', 'fjxgh']), showWhen('xghqr', isYes, ['xghqyjText', 'zdhqyjhf'])],
}

/** A new or revised regulation, which several approvers countersign. */
export default revision.workflow('8a8ad0995ebc6d2f015f0e87fa8e2219', '制度修编流程', {
  '*': { hide: ['opinion', 'opinionall', 'xghqyj'], watchers: { opinionall: inLines('opinionall'), xghqyj: inLines('xghqyj') } },
  '8a8acee26b8cc194016b9309bc342878': { submitBefore: countersign, writes: ['appendEntry'] },
  '8a8ad0455eff9eb3015f135153195505': reading,
  '8a8acee27287298a017287aa0ec00b43': reading,
  '8a8acee27db83136017db8486f4302c3': reading,
  '8a8ad0455eff9eb3015f133239d62742': reading,
  '8a8ad0455eff9eb3015f134c84b34bc2': reading,
  '8a8ad0455eff9eb3015f134d31674c26': reading,
  '8a8ad0455eff9eb3015f134db2d84e48': reading,
  '8a8ad0455eff9eb3015f134e5df84f01': reading,
  '8a8ad0455eff9eb3015f134ee35e4f60': reading,
  '8a8ad0455eff9eb3015f134fc3325192': reading,
  '8a8ad0455eff9eb3015f1350900153db': reading,
  '8a8ad0455eff9eb3015f13522f8c5752': reading,
  '8a8ad0455eff9eb3015f13ac4ff7107d': reading,
  '8a8ad0995ebc6d2f015f0eac337e25fc': reading,
})
