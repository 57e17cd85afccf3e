import { assumed, defineForm, field, keysOf, type PageOf } from '@/flow'

const company = assumed({
  iscompanyrk: field.select('公司是否入库'),
  registermoney: field.text('注册资金'),
  companyfw: field.longText('公司经营范围'),
  legalpeople: field.text('法人代表'),
  companyzx: field.text('公司资信'),
  isrkcj: field.select('是否入库抽检'),
  rkcjcycle: field.text('入库抽检周期'),
  companyfirst: field.select('是否首次合作'),
})
const particulars = keysOf(company)

const registration = defineForm('uf_b_supp_register', {
  ...assumed({ applydep: field.department('申请部门') }),
  ...company,
}).outline({ suppname: field.text('供应商名称'), goods: field.text('供应物品') })

const departmentWithParticulars = '8a8ad04579ac14980179c0f36e5723cb'

/** Shows the company's particulars on the requests of one department. */
function pdsfYq({ formData, show }: PageOf<typeof registration>) {
  if (formData.applydep === departmentWithParticulars) show(particulars)
}

/** Registers a supplier; one department's requests also tell the particulars of the company. */
export default registration.workflow('8a8ad09d3e8d0266013ead403da031b2', '供应商注册', {
  '*': { hide: particulars, watchers: { applydep: pdsfYq } },
  '8a8acee27c54b723017c59617ddc6b4c': {},
  '8a8ad09d3e8d0266013eb030026950c7': {},
  '8a8ad09d3e8d0266013eb03462df54f2': {},
  '8a8ad09d3e8d0266013eb034be575575': {},
  '8a8ad0a03ed48990013ed97e1af04c36': {},
  'company-details': { task: '查看供应商的公司资料' },
})
