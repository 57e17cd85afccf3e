import { assumed, defineForm, field, type PageOf, showBy } from '@/flow'
import { uf_labnotebooksub } from '../shared/research'

const test = defineForm('uf_productapplytest', {
  ...assumed({ proname: field.text('产品名称') }),
  producttype: field.select('产品类型'),
  testprograme1: field.richText('测试方案'),
  testprograme2: field.richText('测试方案'),
  testprograme3: field.richText('测试方案'),
  testprograme4: field.richText('测试方案'),
  uf_labnotebooksub,
}).outline()

/** The product types that have a programme, which takes the place of the notebook. */
const programmes = {
  '8a8ad09445abdf3b0145ac47613600c9': 'testprograme1',
  '8a8ad09445abdf3b0145d593395d4ae7': 'testprograme2',
  '8a8ad094471518e301471a5457bd1352': 'testprograme3',
  '8a8ad094473d732b0147584299f12bbc': 'testprograme4',
} as const
const withoutProgramme = '8a8ad094471da04201471dd99eca0338'

function hideNotebook({ formData, show }: PageOf<typeof test>) {
  if (formData.producttype in programmes) show('uf_labnotebooksub', false)
}

/** Has a product tested in application. */
export default test
  .workflow('8a8ad09445abdf3b0145d5a6c99a4ba2', '产品应用测试')
  .workflow('8a8ad0944c305396014c54ddee8b29d4', '产品应用测试')
  .layouts({
    '*': { doAfterGetData: [showBy('producttype', { ...programmes, [withoutProgramme]: [] }, 'keep'), hideNotebook] },
    '8a8ad094471da04201471f7be66125b2': {},
    '8a8ad094471da04201471f61944824ae': {},
    '8a8ad09447234bb10147242b63631fc6': {},
    '8a8ad0944c305396014c54e0d99d2a0d': {},
    '8a8ad0944c305396014c54e139802a2d': {},
    '8a8ad0944c305396014c54e1b20b2a4d': {},
  })
