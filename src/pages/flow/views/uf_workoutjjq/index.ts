import { defineForm, field } from '@/flow'

/** Work that is handed over for a trip; whoever takes over a row names its request. */
export default defineForm('uf_workoutjjq', {
  cuser: field.person('当前处理人'),
  uf_workoutjjq_sub: field.table('交接明细', { jf: field.person('接收人'), flowno: field.text('流程单号') }),
})
  .outline()
  .workflow('8a8ad0de683181f201685aa855460838', '出差交接', {
    '8a8ad0de683181f201685ab0eb3b2463': {},
    '8a8ad0de683181f201685ab6dbaf292f': {},
    '8a8ad0de683181f201685abbe59d2c7e': {},
    '8a8ad0de683181f201685ac2aa023356': {},
    '8a8ad0de683181f201685ac5dc3735bb': {},
    '8a8ad0de683181f201685ac84c573712': {
      doAfterGetData({ formData, rows, edit, require }) {
        for (const row of rows('uf_workoutjjq_sub')) for (const flag of [edit, require]) flag('flowno', row.jf === formData.cuser, row)
      },
    },
    '8a8ad0de683181f201685ad4ea084a49': {},
  })
