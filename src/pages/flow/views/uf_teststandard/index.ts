import { defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const standard = defineForm('uf_teststandard', {
  gysmc: field.records('供应商名称'),
  userid: field.people('供应商账号'),
})
  .outline()
  .asks<typeof lookups>()

/** Fills in the accounts of the chosen suppliers. */
async function watchGysmc({ formData, valueList, fill, clear, opening, returned }: PageOf<typeof standard>) {
  if (!formData.gysmc) return clear('userid')
  const asked = valueList(ask => formData.gysmc.split(',').map(supplier => ask.accountsOf(supplier)))
  // The stored accounts will do for the stored suppliers, but never for newly chosen ones.
  const accounts = await (opening && !returned ? onAnyFailure(asked, undefined) : asked)
  if (!accounts) return
  const ids = accounts.filter(Boolean).flatMap(list => list.split(','))
  const userid = ids.join()
  const unnamed = userid === formData.userid ? [formData.userid_name] : ids.map(() => '')
  const names = await onAnyFailure(
    valueList(ask => ids.map(id => ask.personName(id))),
    unnamed,
  )
  fill({ userid, userid_name: names.join() })
}

/** Passes a test standard on to suppliers. */
export default standard.workflow('8a8ad09446dbc2090146dc94c6e3156d', '检测标准', {
  any: {},
  'supplier-accounts': { task: '选择供应商，带出其账号', edit: ['gysmc'], watchers: { gysmc: watchGysmc } },
})
