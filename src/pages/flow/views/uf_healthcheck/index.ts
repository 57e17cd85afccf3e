import { defineForm, field, onAnyFailure, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const check = defineForm('uf_healthcheck', {
  checkman: field.text('体检人'),
  checkmandept: field.department('体检人部门'),
  checkmandept1: field.department('体检人所在单位'),
  isok: field.select('是否合格'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof check>

/** The names are only shown: without a reply the rest is left out, and nothing is held up. */
function nameDepartments(prompt?: string) {
  async function name({ formData, value, toast }: Page) {
    formData.checkmandept_name = await onRefusalOnly(value.departmentByName(formData.checkman), '')
    formData.checkmandept1_name = await onRefusalOnly(value.unitByName(formData.checkman), '')
    if (prompt) toast(prompt)
  }
  return { doAfterGetData: (page: Page) => onAnyFailure(name(page), undefined) }
}
const named = nameDepartments()

/** The medical examination before somebody starts work. */
export default check.workflow('8a8ad02053cb3d5c01543809056c6e07', '岗前体检', {
  '8a8acee279f4b0050179f4baea220449': named,
  '8a8ad02053cb3d5c01543805bf316c56': named,
  '8a8ad02053cb3d5c0154380641ef6c94': named,
  '8a8ad02053cb3d5c015438088e466d63': named,
  '8a8ad02053cb3d5c0154380f2e9f7005': named,
  '8a8ad0945500e92b01550afe2f561388': named,
  '8a8ad0de6628dc2c01667b6045df692e': nameDepartments('体检人体检合格,请提交该流程确认,并请发起:三级安全教育卡流程!'),
})
