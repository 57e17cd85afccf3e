import { assumed, defineForm, field, fillFrom, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const purchase = defineForm(
  'uf_assetreqpurch',
  assumed({
    /** The server's field 8a8acee26db8bf9f016db9d66dfc093d. */
    users: field.people('使用人'),
    /** The server's field 8a8acee26dce1328016dce3aba89030e. */
    tripcounts: field.longText('使用人出差次数'),
  }),
)
  .outline({ assetname: field.text('资产名称'), quantity: field.integer('数量'), amount: field.money('预算金额') })
  .asks<typeof lookups>()

/** How much somebody travels tells whether he needs a portable machine. */
const countTrips = fillFrom(async ({ formData, find }: PageOf<typeof purchase>) => {
  const people = [...new Set(formData.users.split(',').filter(Boolean))]
  return (await onAnyFailure(find.tripCounts(people), undefined))?.map(({ qk }) => ({ tripcounts: qk }))
}, 'tripcounts')

/** Asks to buy a fixed asset. */
export default purchase.workflow('8a8ad0944c6901a3014c69e5e5573e65', '固定资产申购', {
  '8a8acee26db8bf9f016dbf34fe892baf': { doAfterGetData: countTrips },
  '8a8acee26db8bf9f016dbedf4f352745': {},
  '8a8acee26db8bf9f016dbeef813e28f3': {},
  '8a8acee26dce1328016dd726754475ab': {},
  '8a8acee27f53b720017f9c44f6ee4297': {},
  '8a8ad0944c6901a3014c69e152433df7': {},
  '8a8ad0944c6901a3014c69e1991f3e21': {},
  '8a8ad0944c6901a3014c69ec21793e9e': {},
  '8a8ad0944c6901a3014c69ed4d663ed1': {},
  '8a8ad0944c6901a3014c69ed97113ee4': {},
  '8a8ad0944cea7206014cee06faec042b': {},
  '8a8ad0944d65f4e2014d8e39e3b16376': {},
  '8a8ad0944d65f4e2014d8e3a2cc0638d': {},
  '8a8ad0944d65f4e2014d8e3aa49063a4': {},
})
