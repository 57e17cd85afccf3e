import { assumed, decisive, defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const application = defineForm('uf_purch_test', assumed({ applier: field.person('申请人') }))
  .outline({
    uf_phstest_sub: field.table('来样明细', {
      ...decisive({ materialnm: field.text('原料名称'), materialcode: field.text('原料型号') }),
      supplier: field.text('供应商'),
      mask: field.text('供应商', { saved: false }),
    }),
  })
  .asks<typeof lookups>()
type Page = PageOf<typeof application>

/** Its members may know who sent a sample, like the applicant. */
const informedDepartment = '8a8ad0a038fb30300138ffe44c060029'

/** The mask is a column of its own, so that it can never be saved over a name. */
function maskSuppliers({ rows }: Page) {
  for (const row of rows('uf_phstest_sub')) row.mask = '******'
}

async function revealSuppliers({ formData, userInfo, value, show }: Page) {
  const department = await onAnyFailure(value.departmentId(userInfo.id), '')
  if (department !== informedDepartment && formData.applier !== userInfo.id) return
  show('uf_phstest_sub.supplier')
  show('uf_phstest_sub.mask', false)
}

/** Has samples tested by people who are not to know which supplier sent them. */
export default application.workflow('8a8ad0944c305396014c5543011e388e', '采购来样测试申请', {
  '*': { hide: ['uf_phstest_sub.supplier'], watchers: { uf_phstest_sub: maskSuppliers }, doAfterGetData: revealSuppliers },
})
