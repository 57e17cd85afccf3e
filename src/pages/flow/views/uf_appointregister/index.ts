import { defineForm, field, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const registration = defineForm('uf_appointregister', {
  appliier: field.person('申请人'),
  staffname: field.person('员工姓名'),
  reservationtype: field.select('预约类型'),
  selfoperate: field.select('是否本人操作'),
  ismanager: field.integer('岗位类别标记'),
})
  .outline()
  .asks<typeof lookups>()

const registered = '8a8acee26f0e00cf016f11c4a4881b16'
const [himself, anotherPerson] = ['8a8ad0f8642a93d001642b47caf93ac0', '8a8ad0f8642a93d001642b47caf93ac1']
/** The classes of post for which `ismanager` is 0. */
const flaggedZero = ['8a8adb63390439c30139045ff2a10029', '8a8adb63390439c30139045ff2a1002a', '8a8adb63390439c30139045ff2a1002b']

async function completeRegistration({ formData, find }: PageOf<typeof registration>) {
  const { appliier, staffname } = formData
  const found = await onRefusalOnly(find.postClass(appliier), undefined)
  formData.reservationtype = registered
  if (found) formData.ismanager = found[0] ? (flaggedZero.includes(found[0].extselectitemfield3) ? '0' : '1') : ''
  formData.selfoperate = staffname === appliier ? himself : anotherPerson
}

/** Registers the appointment of a visitor. */
export default registration.workflow('8a8acee26ed4e7f7016ed4ec98fe01c0', '访客预约登记', {
  '*': { hide: ['ismanager'] },
  any: {},
  'complete-registration': { task: '提交时补全来访登记', submitBefore: completeRegistration },
})
