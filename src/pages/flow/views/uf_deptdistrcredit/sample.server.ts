import { inDays, type Sample, type Values } from '@gateway/sample'
import { yesNoLists } from '../../../../flow/definition/fields'
import { creditStates, creditTypes, organisedBy, saleTypes } from '../shared/creditSales'
import {
  bigRegion,
  creditDealer as dealer,
  creditEnd,
  divisionNames,
  levelNames,
  organisationNames,
  province,
  requestsOf,
  termNames,
  year,
} from '../shared/creditSales.server'
import { division } from '../shared/customerAccounts.server'
import { levelRatioDivision as waterproofing, presidentNode, provinceNode } from './settings'

const projectDivision = '402883253280f3db0132811655c3000a'
const [signed, unsigned] = [`SX${year}0318`, `SX${year}0324`]

const account = {
  ...dealer.financeRecord,
  state: creditStates.valid,
  isuse: creditStates.valid,
  effectdate: inDays(-200),
  enddate: inDays(160),
  temporarydate: inDays(-20),
  temporaryfailure: inDays(40),
  creditline: 50000,
}
const line = (sellcredittype: string, creditline: number, enddate = inDays(160)) => ({
  financeaccountrequestid: dealer.finance,
  credittype: creditTypes.formal,
  sellcredittype,
  creditline,
  startdate: inDays(-200),
  enddate,
})
const order = (orderno: string, currentcredit: number, dueIn: number) => ({
  requestid: `credit-${orderno}`,
  orderno,
  custname: dealer.id,
  dept: division,
  currentcredit,
  overdueday: inDays(dueIn).replaceAll('-', ''),
  ordercreateday: inDays(dueIn - 90).replaceAll('-', ''),
})
const orders = [order('SO26071833', 36500, -12), order('SO26082906', 128000, 25)]
const terms = [division, projectDivision].map(dept => ({
  requestid: `credit-terms-${dept}`,
  year,
  distrlevel: 'level-gold',
  dept,
  sellcredittype: saleTypes.unsecured,
  creditmaxtime: '90天',
  creditcalcrule: '按发货日起算',
}))
const agreements = [signed, unsigned].map(flowno => ({ requestid: `agreement-${flowno}`, flowno, ifsign: yesNoLists.standard.yes }))

const withRows = (approved: (number | '')[], main: Values['main'] = {}): Values => ({
  main,
  tables: {
    uf_sxxmzmxlszx: [
      { dept: division, contractity: 90, sqsxze: 300000, spsxed: approved[0]!, ksxje: '', cgjyed: '' },
      { dept: waterproofing, contractity: 30, sqsxze: 100000, spsxed: approved[1]!, ksxje: '', cgjyed: '' },
    ],
  },
})
const toApprove = { main: { ratifycreditamount: '' } }
const toSuggest = { main: { suggcreditamount: '' } }
const undecided = { authcreditamount: '', authedtotalcredit: '', authvalidenddate: '' }
/** The last nodes authorise within this year only, up to the 26th of December. */
const toAuthorise = {
  ...undecided,
  authvalidstartdate: `${year}-01-01`,
  validenddate: `${year}-12-${inDays(0) < `${year}-12-26` ? 25 : 26}`,
}
const stillSigning = { main: { flowno: unsigned, relateprintno: `agreement-${unsigned}` } }

export const sample: Sample = {
  forLookups: ['uf_deptdistrcreditcon.ifsign'],
  main: {
    flowno: signed,
    distrname: dealer.id,
    distrbigregion: bigRegion,
    province,
    xypj: 'A',
    lastcreditamount: 200000,
    applycreditamount: 300000,
    modifcreditamount: 100000,
    validenddate: creditEnd,
    availcreditamount: 850000,
    overdueamount: 36500,
    lastfinishratio: 86.5,
    depththj: 120,
    ksxzje: '',
    spsxedhj: '',
    cgjyzyez: '',
    hjjycredited: 250000,
    isskip: '',
    higherlevel2: '',
    ratifycreditamount: 280000,
    suggcreditamount: 260000,
    creditmaxtime: '',
    creditcalcrule: '',
    authcreditamount: 260000,
    authedtotalcredit: 460000,
    authvalidstartdate: inDays(0),
    authvalidenddate: creditEnd,
    relateprintno: `agreement-${signed}`,
    reason: '新增两家门店，旺季备货量增加，申请提高赊销额度',
  },
  tables: { uf_sxxmzmxlszx: [], uf_creditprojectdetails: [] },
  layouts: {
    '8a8acee278207f7c017820ad1b680fc5': toApprove,
    '8a8acee278d35eea0178d4c006ec4375': { main: { ratifycreditamount: '', lastfinishratio: 64 } },
    // Small enough to be authorised here.
    '8a8acee278207f7c017820cc04bc18db': { main: { ...undecided, ratifycreditamount: 220000 } },
    '8a8acee27b804b71017b81cdfdf47107': { main: { ratifycreditamount: 260000 } },
    '8a8acee271082b9301710981547109f5': withRows(['', ''], { ratifycreditamount: '', creditorgtype: organisedBy.bigRegion }),
    '8a8acee271082b930171097e301f07ac': withRows([280000, 100000], { depththj: 150 }),
    '8a8acee271082b9301710980ddef09a6': withRows([280000, 100000], {
      distrdept: waterproofing,
      lastcreditamount: 80000,
      modifcreditamount: 220000,
    }),
    '8a8acee271082b9301710980641d094d': withRows([280000, 100000], { overdueamount: '' }),
    '8a8acee271082b930171098379870b46': toSuggest,
    '8a8acee2782453af01782535f8ab26ec': toSuggest,
    '8a8acee278207f7c0178243e405c7dce': {
      node: provinceNode,
      main: { ...undecided, distrdept: projectDivision, suggcreditamount: '', sumwfhl: 60, undeliveredvolume: 60, hjjycredited: 300000 },
      tables: { uf_creditprojectdetails: [{ sqcredited: 180000 }, { sqcredited: 120000 }] },
    },
    '8a8acee271082b9301710981bbd50a44': { node: presidentNode },
    '8a8acee2782453af01782482739f0a27': { main: toAuthorise },
    '8a8acee271082b930171097d33cd06fb': withRows([260000, 100000], toAuthorise),
    '8a8acee271082b930171097f22330856': stillSigning,
    '8a8acee271082b930171098310250af4': stillSigning,
  },
  refused: {
    '8a8acee278256f34017825bac0c914e8': { main: { availcreditamount: 150000 } },
    '8a8acee2782453af01782535f8ab26ec': { main: { suggcreditamount: 300000 } },
    '8a8acee2782453af01782482739f0a27': { main: { ...toAuthorise, validenddate: `${year}-12-31` } },
  },
  choices: {
    ...termNames,
    distrname: { [dealer.id]: dealer.name },
    distrdept: { ...divisionNames, [waterproofing]: '防水事业部', [projectDivision]: '工程漆事业部' },
    creditorgtype: organisationNames,
    custlevel: levelNames,
  },
  others: {
    requestbase: [
      ...requestsOf('客户财务账户', [account]),
      ...requestsOf('订单赊销', orders),
      ...requestsOf('赊销参数', terms),
      ...requestsOf(`赊销协议打印-${dealer.name}`, agreements),
    ],
    uf_customer_finance: [account],
    // The first has run out.
    uf_cust_finance_detail: [
      line(saleTypes.secured, 90000, inDays(-30)),
      line(saleTypes.unsecured, 200000),
      line(saleTypes.secured, 150000),
    ],
    v_cust_finance_detail: { view: 'select * from uf_cust_finance_detail' },
    uf_creditdetails: orders,
    uf_deptdistrcreditparam: terms,
    uf_khxypjblsz: [division, waterproofing, projectDivision].flatMap(dept => [
      { dept, xypj: 'A', dypl: 0.9 },
      { dept, xypj: '其余', dypl: 0.6 },
    ]),
    uf_khdjfhzsl: [
      { dept: division, contractity: '1000', fhzsl: 5000 },
      { dept: division, contractity: '100', fhzsl: 3500 },
      { dept: division, contractity: '150', fhzsl: 4000 },
      { dept: waterproofing, custlevel: 'level-gold', fhzsl: 4200 },
      { dept: projectDivision, custlevel: 'level-gold', fhzsl: 3800 },
    ],
    uf_deptdistrcreditcon: agreements,
    electrsigninfo: [
      { htcano: signed, isfinish: 1, signrtncode: '100000', persigncode: '100000', isdelete: 0 },
      { htcano: unsigned, isfinish: 0, signrtncode: '100000', persigncode: '', isdelete: 0 },
    ],
  },
}
