import { yesNoLists } from '@/flow'
import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { noSafetyFee } from '../shared/paymentChecks'

const driver = personId(3)
const projectBudget = '8a8acee27f216d3b017f24463f400e95'
const amounts = {
  reimbamount: 8600,
  repayamount: 1000,
  deductionamount: 600,
  payamount: 7000,
  sumbx: 8600,
  sumkj: 600,
  sumsj: 7000,
  jxsetotal: 420,
  jxsezctotal: 0,
}

export const sample: Sample = {
  main: { ...amounts, applier: driver, applydate: inDays(-4), outreceiver: 'print', budgetitem: 'meetings', cashitem: 'fees', aqscf: '' },
  tables: {
    uf_genaralfeepay3: [
      { sjmoney: 4000, kjmoney: 600, inputtax: 240, inputtaxout: 0 },
      { sjmoney: 3000, kjmoney: 0, inputtax: 180, inputtaxout: 0 },
    ],
  },
  layouts: {
    '8a8acee27b7d83bc017b7dbe35a6084b': { main: { cashitem: '', outreceiver: 'hotel' } },
    '8a8acee27b7d83bc017b7dbf7e370a5f': { main: { sfsyaqscf: yesNoLists.standard.yes } },
    '8a8acee27b7d83bc017b7dc022ce0b4f': { main: { budgetitem: projectBudget } },
    // The same payee gets the same amount again.
    '8a8ad0a03b891d51013b980fc6644c02': { main: { outreceiver: 'hotel', applydate: inDays(-40) } },
  },
  refused: {
    '8a8acee27b7d83bc017b7dbe35a6084b': { main: { outreceiver: 'print', sumkj: 500 } },
    // Nobody has signed for the papers yet.
    '8a8ad0a03b891d51013b980fc6644c02': { main: { outreceiver: 'print', payamount: 6800, signer: '', signtime: '' } },
  },
  choices: {
    outreceiver: { hotel: '杭州西溪会务服务有限公司', print: '上海彩印图文有限公司' },
    budgetitem: { meetings: '会议费', [projectBudget]: '项目管理费' },
    cashitem: { fees: '支付其他费用', '8a8acee27bde1226017bde23896a02c8': '其他经营支出' },
    sfsyaqscf: { [noSafetyFee]: '否', [yesNoLists.standard.yes]: '是' },
  },
  others: {
    uf_privatecar_class: [{ applier: driver }],
    requestbase: [{ id: 'car-insurance', requestname: '私车投保登记', isfinished: 1 }],
    uf_pricarins: [
      { id: 'car-insurance-record', requestid: 'car-insurance', applier: driver, enddate: inDays(200), updatetime: inDays(-100) },
    ],
  },
}
