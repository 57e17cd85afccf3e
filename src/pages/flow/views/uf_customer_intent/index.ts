import { defineForm, field, type PageOf } from '@/flow'
import { contactKinds } from '../shared/dealerAssessments'

const usualAttribute = '8a8ad0a039765e1401397b6d55d809bf'
const specialAttribute = '8a8ad0a039765e1401397b6d55d809c0'
const online = '8a8ad0955df90915015e09358d0b599a'
const specialDepartments = [
  '8a8ad0a03a97ef48013aa0f353bb6764',
  '8a8ad0de64eeb12b016540bf0f17609e',
  '8a8ad0de657db694016588d5d43546f5',
  '8a8ad0c371af7e7b0171be436d823d93',
]

const prospect = defineForm('uf_customer_intent', {
  reqdept: field.department('申请部门'),
  customername: field.text('客户名称'),
  connector: field.text('联系人'),
  iphoneno: field.text('联系电话'),
  pcck: field.select('排重查看'),
  isnotdians: field.select('是否电商'),
  customerattribute: field.select('客户属性'),
}).outline()
type Page = PageOf<typeof prospect>

/** In place of the option's name stand the details that it names. */
function summariseContact({ formData }: Page) {
  const phone = ` 联系电话：${formData.iphoneno}`
  const summaries: Record<string, string> = {
    [contactKinds.person]: `联系人：${formData.connector}${phone}`,
    [contactKinds.phone]: phone,
    [contactKinds.name]: `客户名称：${formData.customername}`,
  }
  formData.pcck_name = summaries[formData.pcck] ?? formData.pcck_name
}

function setAttribute({ formData }: Page) {
  const special = specialDepartments.includes(formData.reqdept) || formData.isnotdians === online
  formData.customerattribute = special ? specialAttribute : usualAttribute
}

/** Registers a prospective customer. */
export default prospect.workflow('8a8ad0a03bac4a9b013bbb49e26257d0', '意向客户登记', {
  '*': { doAfterGetData: summariseContact },
  '8a8ace5884376bc901843ce79c0d0753': { hide: ['customerattribute'], submitBefore: setAttribute },
  '8a8ace5884376bc901843ceb36df07cb': {},
  '8a8ad0a03bac4a9b013bbb47f5b5576f': {},
  '8a8ad094467e97db01467f8759eb3be0': {},
  '8a8ad0a03bac4a9b013bbb465ca75741': {},
  '8a8ace5884376bc901843c91bfed72a4': {},
  '8a8ace5884376bc901843cedb4bb0958': {},
})
