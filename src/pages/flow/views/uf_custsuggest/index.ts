import { askAnew, defineForm, field, onAnyFailure, type PageOf, requireWhen } from '@/flow'
import { pickers } from '../shared/ids'

const suggestion = defineForm('uf_custsuggest', {
  title: field.text('标题'),
  suggestman: field.text('建议人'),
  phone: field.text('联系方式'),
  sugcontent: field.longText('建议内容'),
  attach: field.files('附件'),
  sugdate: field.date('建议日期'),
  flowno: field.text('编号'),
  loginno: field.person('登录账号'),
  customer: field.record('客户名称', pickers.customerName),
  isneedchk: field.select('是否选择归口', '8a8ad0944227ea0f01422c77dd3a1ee5'),
  staffno: field.people('归口负责人'),
  desman: field.person('指派客服'),
  staffdept: field.records('归口部门', '8a8ad0a03c23495e013c23b596d30aeb'),
  deptopinion: field.longText('反馈结果'),
})
type Page = PageOf<typeof suggestion>

/** The service centre answers by itself, in place of a responsible department. */
export const answeredDirectly = '8a8ad0944227ea0f01422c78107f1ee7'
/** Asks for the answer, or for those who are to give it. */
const watchIsneedchk = requireWhen('isneedchk', answeredDirectly, 'deptopinion', 'staffno')

/** Names the departments of those who are responsible by now. */
async function nameDepartments(page: Page) {
  const { formData, find, fill } = page
  const units = await askAnew(page, 'staffdept', formData.staffno && onAnyFailure(find.unitOf(formData.staffno), undefined), formData)
  if (units) fill({ staffdept: units.map(({ id }) => id).join(), staffdept_name: units.map(({ objname }) => objname).join() })
}

const routing = ['isneedchk', 'staffno', 'staffdept'] as const
const feedback = { hide: [...routing, 'desman'] } as const

/** A customer's suggestion, on its way to whoever answers it. */
export default suggestion.workflow('8a8ad094430d516101432888fbac24ae', '客户合理化建议流程', {
  '*': { hide: ['loginno', 'customer'] },
  // Somebody of the service centre is assigned.
  '8a8ad0f86a96afc2016a9af1b3204c79': { hide: [...routing, 'deptopinion'], edit: ['desman!'] },
  // He answers, or routes the suggestion.
  '8a8ad094430d5161014328986ecf2591': {
    hide: ['desman'],
    edit: ['isneedchk!', 'staffno', 'deptopinion'],
    watchers: { isneedchk: watchIsneedchk, staffno: nameDepartments },
  },
  '8a8ad094430d516101432898b742259f': { hide: [...feedback.hide, 'deptopinion'] },
  // The answer is written.
  '8a8ad094430d51610143289917b225ad': { ...feedback, edit: ['deptopinion!'] },
  '8a8ad094430d516101432899659325bb': feedback,
  '8a8ad094430d51610143289cec1a25d6': { hide: ['isneedchk'] },
  '8a8ad094430d5161014328a296d9262b': feedback,
})
