import { choose, defineForm, field, minus, num, onAnyFailure, onRefusalOnly, type PageOf, plus, sum } from '@/flow'
import { reviewer, safetyFee, sfcfsq, signedFor, signedOnServer } from '../shared/paymentChecks'
import { cashItem, usualCashItem } from '../shared/paymentLines'
import type * as lookups from './lookups.server'

const projectBudget = '8a8acee27f216d3b017f24463f400e95'

const feePayment = defineForm('uf_genaralfeepay', {
  flowno: field.text('单号'),
  applydate: field.date('申请日期'),
  applier: field.person('申请人'),
  cldj: field.text('申请人车辆', { saved: false }),
  outreceiver: field.record('收款人'),
  budgetitem: field.select('预算项目'),
  cashitem: cashItem,
  reimbamount: field.money('报销金额'),
  repayamount: field.money('冲抵还款金额'),
  deductionamount: field.money('核减金额'),
  payamount: field.money('需支付金额'),
  sfsyaqscf: field.select('是否适用安全生产费'),
  aqscf: field.money('安全生产费'),
  signer: field.person('签收人'),
  signtime: field.dateTime('签收时间'),
  reviewer: field.person('审核人'),
  uf_genaralfeepay3: field.table('费用分摊明细', {
    subjects: field.record('科目'),
    xmglkm: field.record('项目管理科目'),
    sjmoney: field.money('分摊金额'),
    kjmoney: field.money('核减金额'),
    inputtax: field.money('进项税额'),
    inputtaxout: field.money('进项税转出'),
  }),
  sumbx: field.money('报销明细合计'),
  sumkj: field.money('核减明细合计'),
  sumsj: field.money('费用分摊明细合计'),
  jxsetotal: field.money('进项税额合计'),
  jxsezctotal: field.money('进项税转出合计'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof feePayment>

const showSubject = ({ formData, show }: Page) => {
  show('uf_genaralfeepay3.subjects', formData.budgetitem !== projectBudget)
  show('uf_genaralfeepay3.xmglkm', formData.budgetitem === projectBudget)
}

async function setCashItem(page: Page) {
  if (!page.formData.cashitem) await choose(page, 'cashitem', usualCashItem)
}

/** Whether the applicant's own car is registered and insured. */
async function showCar({ formData, find, value, show }: Page) {
  const registered = await onRefusalOnly(value.carRegistered(formData.applier), '')
  const [insurance] = await onRefusalOnly(find.carInsurance(formData.applier), [])
  formData.cldj = `车辆登记:${registered ? '有' : '无'}备案 ${insurance ? `投保到期日：${insurance.enddate}` : '未投保'}`
  show('cldj')
}

function setPayable({ formData }: Page) {
  formData.payamount = minus(formData.reimbamount, plus(formData.repayamount, formData.deductionamount))
}

/** What the lines add up to decides what is paid. */
function watchGenaralfeepay3(page: Page) {
  const { formData, rows } = page
  const lines = rows('uf_genaralfeepay3')
  formData.sumkj = sum(lines, 'kjmoney')
  formData.sumsj = sum(lines, 'sjmoney')
  formData.jxsetotal = sum(lines, 'inputtax')
  formData.jxsezctotal = sum(lines, 'inputtaxout')
  formData.deductionamount = formData.sumkj
  setPayable(page)
}

/** The stored amount knows nothing of a deduction that the opening has filled in. */
function deduct(page: Page) {
  if (num(page.formData.deductionamount) !== num(page.originalFormData.deductionamount)) setPayable(page)
}

async function checkTotals({ formData, allData, refuseIf, confirm }: Page) {
  const { sumbx, sumkj, sumsj, deductionamount, payamount } = formData
  // Only a total that the record gives as empty or 0 spares the checks.
  if (num(sumbx) === 0 && allData.uf_genaralfeepay![0]!.sumbx != null) return
  // An amount that is missing equals nothing, not even another one.
  const differ = (a: string, b: string) => parseFloat(a) !== parseFloat(b)
  refuseIf(differ(sumkj, deductionamount), `核减金额${deductionamount}不等于核减明细合计${sumkj}，请修改！`)
  if (differ(sumsj, payamount)) await confirm('费用分摊明细合计与需支付金额不一致，您确认要提交吗？')
}

const submitBefore = [sfcfsq('outreceiver', 'payamount'), signedFor, signedOnServer(), checkTotals]
const everywhere = { hide: ['cldj'], doAfterGetData: showSubject } as const
const askFee = safetyFee('aqscf')

/** Pays a general expense, split over its cost lines. */
export default feePayment
  .workflow('8a8acee27b7d83bc017b7dc0f5780c68', '一般费用付款')
  .workflow('8a8ad0a03a8d44b1013a91860ab4379f', '一般费用付款')
  .layouts({
    '*': { ...everywhere, edit: ['aqscf'], doAfterGetData: [showSubject, askFee], watchers: { sfsyaqscf: askFee } },
    // The checking node.
    '8a8acee27b7d83bc017b7dbe35a6084b': {
      edit: ['uf_genaralfeepay3.sjmoney', 'uf_genaralfeepay3.kjmoney', 'uf_genaralfeepay3.inputtax', 'uf_genaralfeepay3.inputtaxout'],
      doAfterGetData: [deduct, setCashItem, page => onAnyFailure(showCar(page), undefined)],
      watchers: { uf_genaralfeepay3: watchGenaralfeepay3 },
      submitBefore,
    },
    // The reviewing node.
    '8a8acee27b7d83bc017b7dbf7e370a5f': { doAfterGetData: reviewer },
    '8a8acee27b7d83bc017b7dc022ce0b4f': {},
  })
  .layouts({
    '*': everywhere,
    '8a8ad0a03b891d51013b980fc6644c02': { edit: ['deductionamount'], watchers: { deductionamount: setPayable }, submitBefore },
    '8a8ad0a03a8d44b1013a9188974a37cf': {},
    '8a8ad0a03a8d44b1013a91cacd3e398d': {},
  })
