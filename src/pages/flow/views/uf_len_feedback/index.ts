import { defineForm, each, field, keysOf, num, type PageOf, plus, times } from '@/flow'

/** Each grade with the least score that earns it, the best first. */
const grades = [
  { least: 90, id: '8a8acea862bd8df60162bf59d5f80777', name: '优秀', passes: true },
  { least: 80, id: '8a8acea862bd8df60162bf59d5f80776', name: '良好', passes: true },
  { least: 70, id: '8a8acea862bd8df60162bf59d5f70775', name: '合格', passes: true },
  { least: -Infinity, id: '8a8acea862bd8df60162bf59d5f70774', name: '不合格', passes: false },
]
const [passed, failed] = ['8a8acea862c977d80162de88e35c0974', '8a8acea862c977d80162de88e35c0975'] as const
const passNames = { [passed]: '是', [failed]: '否' }

const feedback = defineForm('uf_len_feedback', {
  reqman: field.person('申请人'),
  len1result: field.number('线上学习成绩'),
  len2result: field.number('公司级培训成绩'),
  len3result: field.number('中心/部门级培训成绩'),
  len4result: field.number('导师带教成绩'),
  total: field.number('总成绩'),
  result: field.select('成绩等级', Object.fromEntries(grades.map(({ id, name }) => [id, name]))),
  ispass: field.select('是否通过', passNames),
}).outline()
type Page = PageOf<typeof feedback>

const weights = { len1result: '0.1', len2result: '0.4', len3result: '0.3', len4result: '0.2' }
const subjects = keysOf(weights)

function grade({ formData, fill }: Page) {
  if (subjects.some(key => isNaN(parseFloat(formData[key])))) return
  const score = num(plus(...subjects.map(key => times(formData[key], weights[key]))))
  const { id, name, passes } = grades.find(({ least }) => score >= least)!
  const ispass = passes ? passed : failed
  fill({ result: id, result_name: name, ispass, ispass_name: passNames[ispass] })
}

const missing = ({ formData }: Page) => subjects.filter(key => num(formData[key].trim()) === 0)
/** Opens the results without which nothing can be submitted. A blank is none. */
function openMissing(page: Page) {
  for (const key of missing(page)) {
    page.formData[key] = page.formData[key].trim()
    page.edit(key)
  }
}
const needResults = (page: Page) => page.refuseIf(missing(page).length > 0, '各科成绩不允许为空')

/** Grades a new employee's results in the four subjects of the learning map. */
export default feedback.workflow('8a8acea862c977d80162c99199ad0022', '百日成才学习反馈流程', {
  any: {},
  grading: { task: '按各科成绩评定等级', doAfterGetData: [grade, openMissing], watchers: each(subjects, grade), submitBefore: needResults },
})
