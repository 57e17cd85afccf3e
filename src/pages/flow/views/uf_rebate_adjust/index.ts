import { assumed, defineForm, field, type PageOf } from '@/flow'

const party = assumed({ custname: field.text('客户名称') })
const notes = (label: string) => field.table(label, assumed({ remark: field.longText('说明') }), { saved: false })

// That the transfer's tables belong to this form is not confirmed: only its name says so.
const transfer = defineForm(
  'uf_rebate_adjust',
  assumed({
    uf_importcashs: field.table('返利调入', { ...party, ...assumed({ adjustcash: field.money('调整额') }) }),
    uf_exportcashsnote: notes('调出说明'),
    uf_importcashsnote: notes('调入说明'),
  }),
).outline({
  uf_exportcashs: field.table('返利调出', { ...party, rebatecash: field.money('返利余额'), adjustcash: field.money('调整额') }),
})

/** A row that lacks one of the two numbers passes. */
const withinBalances = ({ rows, refuseIf }: PageOf<typeof transfer>) =>
  rows('uf_exportcashs').forEach(({ adjustcash, rebatecash }, n) =>
    refuseIf(parseFloat(adjustcash) > parseFloat(rebatecash), `返利调出第${n + 1}行调整额不能大于返利余额!`),
  )

/** Moves rebates out of some customers' balances and into those of others. */
export default transfer.workflow('8a8ad09445abdf3b0145cefed5a05e47', '返利调整', {
  // Any node may be the checking one, until its id is known.
  any: { submitBefore: withinBalances },
  'transfer-review': { task: '只读审核返利转出和转入' },
})
