import { defineForm, field, fillAnew, onAnyFailure, type PageOf } from '@/flow'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'

const support = defineForm('uf_projectzc', {
  relateprocess: field.record('关联项目报备', pickers.reportedProject),
  projectno: field.text('项目编号'),
  bbdate: field.date('报备日期'),
  constructmj: field.text('施工面积'),
  supplydate: field.date('供货日期'),
  sampledate: field.date('打样日期'),
  contactsign: field.date('合同签订日期'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof support>

const copied = ['projectno', 'bbdate', 'constructmj', 'supplydate', 'sampledate', 'contactsign'] as const

/** At every opening, too, since the project's dates may have moved. */
async function watchRelateprocess(page: Page) {
  const { formData, find, clear } = page
  const project = formData.relateprocess
  const asked = project ? onAnyFailure(find.projectDates(project), undefined) : Promise.resolve(undefined)
  const found = await fillAnew(page, copied, asked, formData)
  if (found && !found.length) clear(copied)
}

/** Asks for support on a registered project. */
export default support.workflow('8a8ad0945548e36a0155ddca30852e12', '项目支持申请', {
  '8a8ad0945548e36a0155ddc1818f2d8e': {
    edit: ['relateprocess'],
    doAfterGetData: watchRelateprocess,
    watchers: { relateprocess: watchRelateprocess },
  },
  '8a8ad0945548e36a0155ddc0cd242d64': {},
  '8a8ad0945548e36a0155ddc10d982d79': {},
  '8a8ad0945548e36a0155ddc1e9af2db8': {},
  '8a8ad0945548e36a0155ddc225902dcd': {},
})
