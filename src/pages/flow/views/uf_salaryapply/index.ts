import { assumed, defineForm, field, type Field, type PageOf, plus, showWhen } from '@/flow'

const wages = {
  ylbx: field.money('医疗保险'),
  ylaobx: field.money('养老保险'),
  sybx: field.money('失业保险'),
  gjj: field.money('公积金'),
  yfgz: field.money('应发工资'),
  gzzr: field.money('工资转入'),
  glsds: field.money('个人所得税'),
  gh: field.money('工会费'),
  jk: field.money('借款'),
  khhz: field.money('考核汇总'),
  wyjj: field.money('物业基金'),
  kqcfje: field.money('考勤处罚金额'),
  qtshkk: field.money('其他税后扣款'),
  qfgz: field.money('签发工资'),
  rs: field.integer('人数'),
  zhrs: field.integer('暂缓人数'),
  zhje: field.money('暂缓金额'),
  bcsjff: field.money('本次实际发放'),
}
const bonuses = {
  nums: field.integer('人数'),
  rjnzj: field.money('人均年终奖'),
  yfje: field.money('应发金额'),
  ykgs: field.money('应扣个税'),
  jz: field.money('借支'),
  sfje: field.money('实发金额'),
  zhrs: field.integer('暂缓人数'),
  zfjr: field.money('暂放金额'),
  zzsfje: field.money('最终实发金额'),
}

/** The key of each column's total. */
const totalKeys = <C extends string>(columns: Record<C, Field>) =>
  Object.fromEntries(Object.keys(columns).map(column => [column, `${column}Total`])) as { [K in C]: `${K}Total` }
const wageTotals = totalKeys(wages)
const bonusTotals = { ...totalKeys(bonuses), zhrs: 'zhrsyTotal' } as const

const totalFields = <K extends string>(columns: Record<string, Field>, keys: Record<string, K>) =>
  Object.fromEntries(
    Object.entries(columns).map(([column, of]) => [keys[column], { ...of, label: `${of.label}合计`, saved: false }]),
  ) as Record<K, Field>
const payee = assumed({ dept: field.department('部门') })

const application = defineForm('uf_salaryapply', {
  paytype: field.select('发放类型'),
  uf_salaryapply_wages: field.table('月度工资明细', { ...payee, ...wages }),
  ...totalFields(wages, wageTotals),
  uf_salaryapply_yearend: field.table('年终奖明细', { ...payee, ...bonuses }),
  ...totalFields(bonuses, bonusTotals),
}).outline()
type Page = PageOf<typeof application>

const monthly = '8a8ad094581fd5b40158d7007cad387d'
/** What is no number counts as 0. */
const isnumber = (text = '') => Number(text) || 0

function addUp(formData: object, rows: Record<string, string>[], totals: Record<string, string>) {
  for (const [column, key] of Object.entries(totals)) Object.assign(formData, { [key]: plus(...rows.map(row => isnumber(row[column]))) })
}
/** Totals the month's wages. */
const hjM = ({ formData, rows }: Page) => addUp(formData, rows('uf_salaryapply_wages'), wageTotals)
/** Totals the year-end bonuses. */
const hjY = ({ formData, rows }: Page) => addUp(formData, rows('uf_salaryapply_yearend'), bonusTotals)

const showPayType = showWhen(
  'paytype',
  monthly,
  ['uf_salaryapply_wages', ...Object.values(wageTotals)],
  ['uf_salaryapply_yearend', ...Object.values(bonusTotals)],
)

/** Asks to pay a month's wages or the year-end bonuses. */
export default application.workflow('8a8ad094581fd5b40158d728430c390f', '工资发放申请', {
  '*': { doAfterGetData: showPayType, watchers: { uf_salaryapply_wages: hjM, uf_salaryapply_yearend: hjY } },
})
