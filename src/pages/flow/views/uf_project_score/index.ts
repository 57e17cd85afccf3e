import { assumed, decisive, defineForm, field, keysOf, onAnyFailure, otherThan, showWhen } from '@/flow'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'

/** The grade of project whose customer is not asked about abilities. */
export const unratedGrade = '8a8ad09446c65da90146c6bad647028a'

// That these columns belong to this table is not confirmed: only its name says so.
const abilities = decisive({
  qyjsjd: field.text('区域技术交底'),
  qyffph: field.text('区域服务配合'),
  qygout: field.text('区域沟通'),
  khgypxnl: field.text('客户工艺培训能力'),
  khpxnl: field.text('客户培训能力'),
  khgtnl: field.text('客户沟通能力'),
})

/** Scores a project; its customer's account is named as the rater. */
export default defineForm('uf_project_score', {
  ...assumed({
    project: field.record('工程项目', pickers.reportedProject),
    xmdj: field.select('项目等级'),
    cuspf: field.person('客户评分人'),
  }),
  ...abilities,
})
  .outline()
  .asks<typeof lookups>()
  .workflow('8a8ad09446cd040f0146d7575abf3229', '项目评分', {
    '*': { doAfterGetData: showWhen('xmdj', otherThan(unratedGrade), keysOf(abilities)) },
    any: {},
    'customer-rating': {
      task: '带出客户评分',
      doAfterGetData: async ({ find, formData, fill }) => {
        const found = await onAnyFailure(find.customerAccount(formData.project), undefined)
        if (found) fill({ cuspf: '', cuspf_name: '', ...found[0] })
      },
    },
  })
