import { daysBetween, defineForm, field, type PageOf } from '@/flow'
import { daysApart } from '../shared/safety'

const card = defineForm('uf_treesafetyedu', {
  entertocompany: field.date('入职日期'),
  edutime1: field.date('公司级教育时间'),
  timespan1: field.integer('入职至公司级教育天数'),
  edutime2: field.date('部门级教育时间'),
  edutinme3: field.date('车间级教育时间'),
  assessdate: field.date('安全技能考核日期'),
}).outline()

function recordInterval({ formData }: PageOf<typeof card>) {
  const days = daysBetween(formData.entertocompany, formData.edutime1)
  formData.timespan1 = Number.isNaN(days) ? '' : String(days)
}

/** A new employee's safety education by company, department and workshop, and his assessment. */
export default card.workflow('8a8ad094476b70c5014775640ab63ed3', '三级安全教育卡流程', {
  '8a8acee27c535b94017c5397b87111c7': daysApart('edutime2', 'assessdate', 0, '安全技能考核日期需要大于部门级教育时间'),
  '8a8ad094476b70c50147752bd59c15ed': { submitBefore: recordInterval },
  '8a8ad094476b70c50147752fcdb91643': daysApart('edutime1', 'edutime2', 0, '部门级教育时间需大于等于公司级教育时间!'),
  '8a8ad094476b70c50147753227a7169c': daysApart('edutime1', 'edutinme3', 14, '车间级(三级)安全教育与公司级培训间隔不足14天!'),
  '8a8ad094476b70c50147753402c016f4': {},
  '8a8ad094476b70c501477537301b17b7': {},
  '8a8ad094476b70c501477537ca3817e2': {},
  '8a8ad094476b70c5014775384999184d': {},
  '8a8ad094476b70c50147753a78511937': {},
  '8a8ad0de6628dc2c01667f73b35b3fb6': {},
  '8a8ad0de6628dc2c01667f7670e041e9': {},
})
