import { assumed, defineForm, field } from '@/flow'
import type * as lookups from './lookups.server'

/** Moves customers' bills of exchange to another company of the group. */
export default defineForm('uf_changebill', {
  newcomp: field.select('转入公司'),
  ...assumed({ dfysbz: field.text('对方应收备注', { saved: false }), dfyfbz: field.text('对方应付备注', { saved: false }) }),
  uf_changebillsub: field.table('汇票明细', { cod: field.record('汇票'), ...assumed({ amount: field.money('票面金额') }) }),
})
  .outline()
  .asks<typeof lookups>()
  .workflow('8a8ad0205be787e9015bf6d2c6490e49', '汇票所属公司变更', {
    'move-bills': {
      task: '提交时把汇票转入新公司',
      submitBefore: ({ formData, rows, updateList }) =>
        updateList(ask => rows('uf_changebillsub').map(({ cod }) => ask.moveBill(cod, formData.newcomp))),
      elsewhere: { moveBill: '汇票所属的公司' },
    },
  })
