import { choose, isYes } from '@/flow'
import { reviewer, sfcfsq, signedFor, signedOnServer, watchSfsyaqscf } from '../shared/paymentChecks'
import {
  adddata,
  approveRest,
  calshuie,
  category,
  checkSplit,
  confirmApproved,
  inCents,
  isProductTypeValid,
  split,
  splitAmounts,
  spreading,
  sumOpenSplit,
  sumSplit,
  whenOutdated,
} from './amounts'
import {
  showApplication,
  showContractName,
  showGround,
  showLinks,
  showNature,
  showOptions,
  showParts,
  showProject,
  showWholeApplication,
} from './display'
import { keys, type Page, type SplitRow, supplierPay } from './fields'
import * as plan from './planDate'

const name = '供应商付款申请'
const fiscalReceipt = '8a8acee277244dc3017737d7810b3d3f'
const usualType = '8a8acee2742647600174289a64054c41'

const noteAgents = ({ rows, toast }: Page) => {
  for (const invoice of rows('uf_fpqd')) if (isYes(invoice.isdkfp)) toast('当前存在代开发票，请财务确认')
}
const noteReceipt = ({ formData, toast }: Page) => {
  if (formData.sfgwfp === fiscalReceipt) toast('当前存在财政收据，请确认是否提交')
}
const setType = async (page: Page) => {
  if (!page.formData.rztype) await choose(page, 'rztype', usualType)
}

const duplicates = sfcfsq('supplierno', 'realpaymoney')
const deductions = ['bclkkje', 'reduceamount', 'setoffmoney'] as const
const approve = approveRest(...deductions)
const outdated = whenOutdated(...deductions)

/** Payments on a contract, or on an application to pay without one. */
const ground = {
  hide: [...keys.byType, 'kjje', 'contractname'] as const,
  doAfterGetData: [showGround, showParts],
  watchers: { sfsyaqscf: watchSfsyaqscf },
}
const safetyFee = ['sfsyaqscf', 'aqscfbz'] as const

/** What is stored stays until the split changes, or the request comes back. */
const onSplitChange = (sum: (page: Page) => void) => ({
  uf_genaralfeepay3: (page: Page) => (page.opening && !page.returned) || sum(page),
  [category]: (page: Page, row: SplitRow) => page.opening || isProductTypeValid(page, row),
})
/** Finance checks what is paid to whom. */
const finance = (...notes: ((page: Page) => void)[]) => ({
  doAfterGetData: [approve, outdated.open, adddata, calshuie, ...notes],
  watchers: { ...onSplitChange(sumOpenSplit), ...spreading },
  submitBefore: [duplicates, outdated.ask],
})

/** Payments whose type says what they are for. */
const typed = { hide: keys.onGround, doAfterGetData: [showOptions, showLinks, showNature, showProject] }

/** Pays a supplier, with his invoices and the split of the cost. */
export default supplierPay
  .workflow('8a8ad0a03c0ee297013c0f086eab015c', name)
  .workflow('8a8acee27b7cdc94017b7d66abd3158f', name)
  .workflow('8a8ace5884bc16160184bcd4735d157b', name)
  .workflow('8a8ace5884c1ee5d0184c206db510106', name)
  .workflow('8a8ace5884c1ee5d0184c23dc1f8134b', name)
  .workflow('8a8ace588505c3f20185092aa4390b31', name)
  .workflow('8a8ad09449e0222b0149f91bc474594e', name)
  .workflow('8a8acee27a840697017a8530f2ac3e58', name)
  .layouts({
    '*': ground,
    '8a8ace58849e75dd01849e87e9b0007a': { edit: safetyFee },
    '8a8ad0a03c0ee297013c0f1497950501': { doAfterGetData: reviewer },
    '8a8ad0a03c0f5db5013c12a5343f030d': { doAfterGetData: reviewer },
    // Finance settles the amount and who bears it.
    '8a8ad0944573a26301459121464822a8': {
      edit: ['realpaymoney', ...split],
      doAfterGetData: approveRest('bclkkje'),
      watchers: onSplitChange(sumOpenSplit),
      submitBefore: [
        duplicates,
        checkSplit,
        signedFor,
        signedOnServer('请先签收后，再提交流程!'),
        confirmApproved(whenOutdated('bclkkje'), inCents),
      ],
    },
    '8a8ad0943fec7f3e013fef9eb37d08aa': { doAfterGetData: setType },
    '8a8acee27b7cdc94017b7d7df4b517c5': finance(),
    '8a8acee27b7cdc94017b7d8110bd19f9': {},
    '8a8acee27b7cdc94017b7d816c0b1ac0': { edit: splitAmounts, watchers: { uf_genaralfeepay3: sumSplit } },
    '8a8acee27b7d83bc017b7d86526d0021': { hide: ['uf_fpqd', 'fpqdbz'], doAfterGetData: setType },
    '8a8ace5884c1ee5d0184c26a77341e5e': { edit: safetyFee },
    '8a8ace5884c1ee5d0184c26b446f20b3': { edit: safetyFee, doAfterGetData: [reviewer, showContractName] },
    '8a8ace5884c1ee5d0184c26b8979218a': {},
    // Finance settles the amount and who bears it, and spreads the tax of the invoices.
    '8a8ace5884c1ee5d0184c26c46ab23af': {
      edit: ['realpaymoney', 'isinvoice', 'invoiceamount', 'invoicenum', 'remark', ...split],
      doAfterGetData: [approve, calshuie],
      watchers: {
        isinvoice: ({ formData, require }) => require(['invoiceamount', 'invoicenum', 'remark'], isYes(formData.isinvoice)),
        uf_genaralfeepay3: sumOpenSplit,
        ...spreading,
        'uf_genaralfeepay3.ftproduct': isProductTypeValid,
      },
      submitBefore: [duplicates, signedFor, signedOnServer(), confirmApproved(outdated)],
    },
    '8a8ace5884c1ee5d0184c26c8f37248e': { submitBefore: sfcfsq('supplierno', 'realpaymoney', ',是否确认提交?') },
    '8a8ace5884c276a60184c2831a540263': {},
    '8a8ace5884c276a60184c63eb05a3f8f': { doAfterGetData: [reviewer, noteAgents, noteReceipt] },
    '8a8ace5884c276a60184c63f7d1a4078': finance(noteAgents, noteReceipt),
    '8a8ace5884c276a60184c64c3ec64a28': {},
    '8a8ace5884c276a60184c64ce0504b79': {
      edit: [category, ...splitAmounts],
      watchers: {
        uf_genaralfeepay3: [sumSplit, page => page.opening && calshuie(page)],
        'uf_genaralfeepay3.ftproduct': isProductTypeValid,
      },
    },
    '8a8ace5884c669700184c73cc5fc2d29': {},
    '8a8ace5884c669700184c73e40a33081': {},
    '8a8ace5884c669700184c73e9a6c314e': {},
    '8a8ace5884c669700184c73fa5b43387': finance(noteAgents, noteReceipt),
    '8a8ace5884c669700184c7401ea1344d': {},
    '8a8ace58850e5110018513963e3d771c': {},
    '8a8ace58850e51100185139a29ec79e9': { edit: splitAmounts, doAfterGetData: reviewer, watchers: { uf_genaralfeepay3: sumSplit } },
    '8a8ace58850e51100185139f630e7bac': finance(noteAgents),
    '8a8ace58850e5110018513b173d37f74': { doAfterGetData: [reviewer, noteAgents] },
    '8a8ace58850e5110018513b435a3013d': {},
  })
  .layouts({
    '*': typed,
    '8a8ad09449e0222b0149f9284d7f59d1': { edit: ['paytype'], watchers: { paytype: showWholeApplication } },
    '8a8ad09449e0222b0149f929e2e45ae0': { doAfterGetData: showWholeApplication },
    '8a8ad09449e0222b0149f92acbdd5ba5': {
      hide: ['budgetitem', 'dutydepartment', 'unusedmoney'],
      edit: ['paytype'],
      watchers: { paytype: showApplication('applymoney', 'usdmoney', 'relatedwht') },
    },
    '8a8ad0de7af880ca017b0fd6addd1589': { edit: ['paytype'], doAfterGetData: reviewer, watchers: { paytype: showWholeApplication } },
    '8a8ad0de7af880ca017b0fd72a0e16b0': {
      edit: ['paytype', 'isoptions'],
      watchers: { paytype: [showOptions, showWholeApplication], isoptions: showLinks },
    },
    // Finance signs for the papers and plans the payment.
    '8a8ad0de7af880ca017b0fdbce711a84': {
      edit: ['paytype', 'fkxmxz', 'gcxmmc', 'ismtxm', 'gcfl', 'realpaymoney', 'signstatus', 'planpaydate', 'invoicedate'],
      doAfterGetData: [plan.planDataAutoGet, plan.sjkkje, adddata, plan.showPrepay],
      watchers: {
        ...onSplitChange(sumOpenSplit),
        paytype: plan.watchPaytype,
        fkxmxz: plan.gcxmcg,
        gcxmmc: plan.xmmccg,
        signstatus: plan.watchSignstatus,
        invoicedate: plan.watchInvoicedate,
      },
      submitBefore: [plan.checkPlan, plan.confirmPlan, whenOutdated('kjje').ask],
    },
    '8a8ad0de7af880ca017b0fef05302f0a': {
      hide: ['budgetitem', 'dutydepartment'],
      edit: ['paytype'],
      watchers: { paytype: showApplication(...keys.application) },
    },
  })
