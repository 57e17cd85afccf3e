import { isYes, type Layout, showWhen } from '@/flow'
import { countersign, entriesOf } from './countersigning'
import { type Page, revision } from './fields'

/** Shows a log with an entry a line. */
const inLines =
  (log: 'opinionall' | 'xghqyj') =>
  ({ formData }: Page) => {
    formData[`${log}Text`] = entriesOf(formData[log]).join('\n')
  }

const reading: Layout<typeof revision.fields> = {
  doAfterGetData: [showWhen('iszxg', isYes, ['iszxg', 'fjxgh']), showWhen('xghqr', isYes, ['xghqyjText', 'zdhqyjhf'])],
}

/** A new or revised regulation, which several approvers countersign. */
export default revision.workflow('8a8ad0995ebc6d2f015f0e87fa8e2219', '制度修编流程', {
  '*': { hide: ['opinion', 'opinionall', 'xghqyj'], watchers: { opinionall: inLines('opinionall'), xghqyj: inLines('xghqyj') } },
  '8a8acee26b8cc194016b9309bc342878': { submitBefore: countersign, writes: ['sign'] },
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
