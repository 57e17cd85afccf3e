import { beside, type Choice, defineForm, type Field, field, keysOf, type Layout, type PageOf } from '@/flow'

/** The technical departments, by the two letters with which their fields begin. */
export const departments = {
  yf: '8a8ad0944c305396014c5e3258de7e82',
  sx: '8a8ad0944c305396014c5e3258de7e83',
  yx: '8a8ad0944c305396014c5e3258de7e84',
  jy: '8a8ad0944c305396014c5e3258de7e85',
  zg: '8a8ad0944c305396014c5e3258de7e86',
}
type Prefix = keyof typeof departments
const prefixes = keysOf(departments)

const answer = {
  engineer: field.person('工程师'),
  isengineer: field.select('是否派工程师'),
  assessment: field.longText('评估意见'),
  solution: field.longText('解决方案'),
}
type Answers = Record<`${Prefix}${'engineer' | 'isengineer'}`, Choice> & Record<`${Prefix}${'assessment' | 'solution'}`, Field>
const answers = Object.fromEntries(prefixes.flatMap(prefix => Object.entries(answer).map(([key, kind]) => [prefix + key, kind]))) as Answers
const groupOf = (prefix: Prefix) => Object.keys(answer).map(key => prefix + key) as (keyof Answers)[]

const application = defineForm('uf_techserviceapp', { techdept: field.select('技术部门', beside(departments.yf)), ...answers }).outline()
type Node = Layout<typeof application.fields>

/** Shows the answer of the chosen department alone; while there is none, those of `unrouted`. */
const watchTechdept =
  (unrouted: Prefix[]) =>
  ({ formData: { techdept }, show }: PageOf<typeof application>) => {
    for (const prefix of prefixes) show(groupOf(prefix), techdept ? techdept === departments[prefix] : unrouted.includes(prefix))
  }

/** The approver chooses the department. */
const routing = (unrouted: Prefix[]): Node => ({
  edit: ['techdept'],
  watchers: { techdept: watchTechdept(unrouted) },
})
/** A department gives its answer, or passes the application to another. */
const answeredBy = (own: Prefix): Node => ({ ...routing([own]), edit: ['techdept', ...groupOf(own)] })
const reading: Node = { doAfterGetData: watchTechdept(prefixes) }

/** Asks one of five technical departments for its service. */
export default application.workflow('8a8ad0944c305396014c5e46db7a7f77', '技术服务申请', {
  '8a8ad0944c305396014c5e44311b7ef2': routing([]),
  '8a8ad0944cea4739014cea5880b102ac': answeredBy('yf'),
  '8a8ad0944c305396014c5e44cd8a7f05': answeredBy('sx'),
  '8a8ad0944ce48a6c014cea22c717111b': answeredBy('yx'),
  '8a8ad0944ce48a6c014cea16e1020f20': answeredBy('jy'),
  '8a8ad0944cea4739014cea57976a0288': answeredBy('zg'),
  '8a8ad0944c305396014c5e4305ab7ecc': reading,
  '8a8ad0944c305396014c5e450e8a7f18': reading,
  '8a8ad0944c305396014c5e45795a7f2b': reading,
  '8a8ad0944c305396014c5e45b6547f3e': reading,
  '8a8ad0944c305396014c5e45f7547f51': reading,
  '8a8ad0944c305396014c5e4654597f64': reading,
  '8a8ad0944ce48a6c014cea151d690ed8': reading,
  '8a8ad0944ce48a6c014cea17206d0f44': reading,
  '8a8ad0944ce48a6c014cea230be0113f': reading,
  '8a8ad0944ce48a6c014cea233dce1163': reading,
  '8a8ad0944ce48a6c014cea236eb11187': reading,
  '8a8ad0944cea4739014cea5684830240': reading,
  '8a8ad0944cea4739014cea56ff310264': reading,
  '8a8ad0de67a0b5170167c94d75c341bb': reading,
})
