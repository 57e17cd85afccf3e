import { asMarkup, assumed, defineForm, field, onAnyFailure, type PageOf, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

const exportOffice = '8a8ad0a03a97ef48013aa0f353bb6764'
const boardReport = '8a8ad0205af03e28015b0d2c6d5d0f33'
const measuredReport = '8a8acee272c501bf0172c6b607f04391'

const products = assumed({ productname: field.text('产品名称'), quantity: field.number('预计用量') })

const registration = defineForm('uf_projectinfo', {
  reporttype: field.select('报备类型'),
  suboffice: field.department('所属分部'),
  // Shown by its `country_name`, so the two come and go together.
  country: field.record('国家'),
  area: field.number('项目面积'),
  paintquantity: field.number('涂料用量'),
  cptx: field.richText('产品体系', { saved: false }),
  uf_productinfo: field.table('产品信息', products),
  uf_productinfobw: field.table('保温产品信息', products),
  uf_projectstage: field.table('项目阶段', assumed({ stage: field.text('跟进阶段'), stagedate: field.date('跟进日期') })),
  uf_repeatrecord: field.table('重复报备记录', assumed({ projectname: field.text('项目名称'), applier: field.person('报备人') })),
})
  .outline({ projectname: field.text('项目名称'), customername: field.text('客户名称'), projectaddress: field.text('项目地址') })
  .asks<typeof lookups>()
type Page = PageOf<typeof registration>

const showByReport = [
  showWhen('suboffice', exportOffice, 'country'),
  showWhen('reporttype', boardReport, 'uf_productinfobw'),
  showWhen('reporttype', measuredReport, 'paintquantity'),
]

/** The area is emptied only together with being opened: else approving would erase it. */
function askAreaAnew({ formData, clear, edit, require }: Page) {
  if (formData.reporttype !== measuredReport) return
  clear('area')
  edit('area')
  require('area')
}

async function listProductTypes({ formData, find, value, show }: Page) {
  const [stored] = await onAnyFailure(find.productTypes(), [])
  if (stored && !stored.protype) show('cptx', false)
  const types = stored?.protype ? stored.protype.split(',') : []
  const names = await Promise.all(types.map(type => onAnyFailure(value.optionName(type), '')))
  formData.cptx = names
    .filter(Boolean)
    .map(name => `✓${asMarkup(name)}`)
    .join(' ')
}

const reading = { hide: ['cptx', 'uf_projectstage'], doAfterGetData: showByReport } as const

/** Registers an engineering project with its region and products. */
export default registration.workflow('8a8ad0a03d240e14013d28f3146d1fd0', '工程项目报备', {
  '8a8ad0a039765e1401397bcf28630e1c': { hide: reading.hide, doAfterGetData: [...showByReport, askAreaAnew] },
  '8a8ad0a039765e1401397bcf59e30e59': { doAfterGetData: [...showByReport, askAreaAnew, listProductTypes] },
  '8a8ad0a03d240e14013d297876e225cf': { hide: [...reading.hide, 'uf_repeatrecord'], doAfterGetData: [...showByReport, askAreaAnew] },
  '8a8acee2710c691501710f3cd4de19a9': reading,
  '8a8ad0b965dc443a0165dc752017011e': reading,
  '8a8ad0b965dc443a0165dc7587bf0144': reading,
  '8a8ad0b965e4d99d0165e58447fc056b': reading,
  '8a8ad0de6628dc2c01669b1618894d8c': reading,
})
