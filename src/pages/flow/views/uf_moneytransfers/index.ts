import { assumed, choose, defineForm, field, type PageOf } from '@/flow'

const head = '8a8ad09449e0222b0149e5e2cc0313f7'
const east = '8a8ad09449e0222b0149e5e2cc0313f8'
const west = '8a8ad09449e0222b0149e5e2cc0313f9'
const withinCompany = '8a8ad094498374170149880ce194117e'
/** By paying, then by receiving company. */
const transferTypes: Record<string, Record<string, string>> = {
  [head]: { [east]: '8a8ad094498374170149880ce194117f', [west]: '8a8ad094498374170149880ce1941180' },
  [east]: { [head]: '8a8ad094498374170149880ce1941181' },
  [west]: { [head]: '8a8ad094498374170149880ce1941182' },
}

const moneyTransfer = defineForm('uf_moneytransfers', {
  pcompany: field.select('付款公司'),
  rcompany: field.select('收款公司'),
  choicetype: field.select('划拨类型'),
  ...assumed({ dfysbz: field.text('对方应收备注', { saved: false }), dfyfbz: field.text('对方应付备注', { saved: false }) }),
}).outline({ amount: field.money('划拨金额') })

/** The two companies decide the type; a pair that is not listed keeps what was chosen. */
async function classify(page: PageOf<typeof moneyTransfer>) {
  const { pcompany, rcompany, choicetype } = page.formData
  if (!pcompany || !rcompany) return
  await choose(page, 'choicetype', pcompany === rcompany ? withinCompany : (transferTypes[pcompany]?.[rcompany] ?? choicetype))
}

/** Moves money from one company of the group to another. */
export default moneyTransfer.workflow('8a8ad09449837417014998cede6556e6', '资金划拨', {
  any: {},
  classification: { task: '按付款和收款公司判断划拨类型', doAfterGetData: classify },
})
