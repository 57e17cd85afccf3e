import { yesNoLists } from '@/flow'
import { supplierCodes, suppliers as supplierNames } from '@gateway/make/values/names'
import { inDays, type Sample } from '@gateway/sample'
import { noSafetyFee } from '../shared/paymentChecks'

const { yes, no } = yesNoLists.common
const types = {
  linked: '8a8ad0de60b0262b0160c474293e0b58',
  withoutContract: '8a8ad0944a053b53014a0871b24b4da8',
  building: '8a8ad0944a516e3f014a5628282a2ec1',
  equipment: '8a8ad0944a516e3f014a5628282a2ec3',
  repairs: '8a8ad09449e0222b0149f93b1f205c41',
}
const natures = {
  building: '8a8acee278ca79350178cb2d390f3594',
  plant: '8a8acee278ca79350178cb2d8965359c',
  renewal: '8a8acee279a7e2ef0179ab87bc534742',
}
const nature = (id: string, objname: string, pid: string) => ({ typeid: '8a8ad09449e0222b0149f93af0fb5c40', id, objname, pid })
const [advance, notAdvance] = ['8a8ad09449e0222b0149f93bf2fa5c45', '8a8ad09449e0222b0149f93bf2fa5c46']
const [byContract, byRequest] = ['8a8ad09449e0222b0149f93c65d85c4b', '8a8ad09449e0222b0149f93c65d85c4c']
const fiscalReceipt = '8a8acee277244dc3017737d7810b3d3f'
const [topCategory, smallCategory] = ['8a8ad0943fe1ba7f013fe554e25b03be', '8a8ad0943fe1ba7f013fe554e25b03c0']
/** The same payee gets this amount from several requests. */
const repeated = { supplierno: '100268', payamount: 48_000, invoiceamount: 48_000, sumbx: 48_000, sumsj: 48_000 }
/** Shares of an amount; without one they are equal. */
const split = (...amounts: [] | [number, number]) =>
  ['interior', 'exterior'].map((ftproduct, n) => ({
    ftproduct,
    kjmoney: 0,
    inputtaxout: 0,
    ...(amounts.length && { bxmoney: amounts[n]!, sjmoney: amounts[n]! }),
  }))

const suppliers = Object.fromEntries(supplierCodes.map((code, n) => [code, supplierNames[n]!]))

export const sample: Sample = {
  main: {
    bclkkje: 0,
    reduceamount: 0,
    setoffmoney: 0,
    kjje: 0,
    sumkj: 0,
    sshuiezctotal: 0,
    contractamount: 480_000,
    contractwfk: 320_000,
    conbalance: 320_000,
    budgetamount: 1_200_000,
    mtotalamount: 260_000,
    bgavilamount: 940_000,
    applymoney: 90_000,
    usdmoney: 30_000,
    unusedmoney: 60_000,
    cobudgetitem: '原材料采购',
    sebudgetitem: '树脂乳液',
    budgetcentralized: '供应链中心',
    fyys: '预算内',
    fpqdbz: '发票原件已交财务',
    supplierno: Object.keys(suppliers),
    ifadvance: notAdvance,
    sfgwfp: 'vat',
    isoptions: '',
    fkxmxz: '',
    isinvoice: yes,
    paytermname: '月结30天',
    paycondition: '30',
  },
  tables: {
    uf_genaralfeepay3: split(),
    uf_fpqd: [
      { fplxdm: '004', invoicedate: inDays(-20), isdkfp: no },
      { fplxdm: '007', invoicedate: inDays(-5), isdkfp: yes },
    ],
  },
  layouts: {
    '8a8ace5884c1ee5d0184c26b446f20b3': { main: { flowno: 'FK202600118_2' } },
    '8a8ace5884c1ee5d0184c26c46ab23af': { main: repeated, tables: { uf_genaralfeepay3: split(30_000, 18_000) } },
    '8a8ace5884c1ee5d0184c26b8979218a': { main: { ...repeated, realpaymoney: 48_000 } },
    '8a8ace5884c1ee5d0184c26c8f37248e': { main: { ...repeated, realpaymoney: 48_000 } },
    '8a8ace5884c276a60184c63eb05a3f8f': { main: { sfgwfp: fiscalReceipt } },
    '8a8ad0944573a26301459121464822a8': { main: repeated, tables: { uf_genaralfeepay3: split(40_000, 8000) } },
    '8a8ad0943fec7f3e013fef9eb37d08aa': { main: { rztype: '' } },
    '8a8acee27b7d83bc017b7d86526d0021': { main: { rztype: '' } },
    '8a8ad09449e0222b0149f929e2e45ae0': { main: { paytype: types.building, fkxmxz: natures.building } },
    '8a8ad09449e0222b0149f92acbdd5ba5': { main: { paytype: types.withoutContract, ifadvance: advance } },
    '8a8ad0de7af880ca017b0fef05302f0a': { main: { paytype: types.withoutContract, ifadvance: advance } },
    '8a8ad09449e0222b0149f9284d7f59d1': { main: { paytype: types.linked, isoptions: byContract } },
    '8a8ad0de7af880ca017b0fd6addd1589': { main: { paytype: types.linked, isoptions: byRequest } },
    '8a8ad0de7af880ca017b0fd72a0e16b0': {
      node: '8a8acee27a840697017a8530fbe03e7e',
      main: { paytype: types.linked, isoptions: byContract },
    },
    '8a8ad0de7af880ca017b0fdbce711a84': {
      main: { paytype: types.equipment, fkxmxz: natures.plant, paytermname: '票到30天', paycondition: 'P30', planpaydate: '', kjje: '' },
    },
  },
  refused: {
    // Nobody has signed for the papers yet.
    '8a8ace5884c1ee5d0184c26c46ab23af': { main: { signer: '', signtime: '' } },
    // Paid from the invoice on, which has not come.
    '8a8ad0de7af880ca017b0fdbce711a84': {
      main: { signstatus: '8a8ad09448ba3de20148bec97d410231', signer: '', signtime: '' },
      tables: { uf_fpqd: [] },
    },
  },
  choices: {
    supplierno: suppliers,
    ifadvance: { [notAdvance]: '否', [advance]: '是' },
    rztype: { '8a8acee2742647600174289a64054c41': '材料采购入账', '8a8acee2742647600174289a64054c42': '工程服务入账' },
    paytype: {
      [types.linked]: '合同或流程付款',
      [types.withoutContract]: '无合同付款',
      [types.building]: '工程款',
      [types.equipment]: '设备款',
      [types.repairs]: '维修款',
    },
    isoptions: { [byContract]: '按合同', [byRequest]: '按流程' },
    gcxmmc: { plant: '成都工厂二期', warehouse: '上海工厂原料仓改造' },
    ismtxm: { marked: '是', unmarked: '否' },
    gcfl: { newBuilding: '新建工程', conversion: '改造工程' },
    sfsyaqscf: { [yesNoLists.standard.yes]: '是', [noSafetyFee]: '否' },
    signstatus: { '8a8ad09448ba3de20148bec97d410230': '已签收', '8a8ad09448ba3de20148bec97d410231': '未签收' },
    sfgwfp: { vat: '增值税专用发票', [fiscalReceipt]: '财政收据' },
    'uf_genaralfeepay3.ftproduct': { interior: '内墙乳胶漆', exterior: '外墙乳胶漆', coatings: '建筑涂料', '99999999': '未分类' },
  },
  others: {
    selectitem: [
      nature(natures.building, '土建工程', types.building),
      nature('8a8acee278ca79350178cb2d390f3595', '零星用工', types.building),
      nature(natures.plant, '厂房设备', types.equipment),
      nature('8a8acee278ca79350178cb2d8965359d', '办公设备', types.equipment),
      nature(natures.renewal, '技术改造', types.repairs),
      nature('8a8acee279a7e2ef0179ab87bc534743', '日常维修', types.repairs),
    ],
    uf_gcxm: [
      { requestid: 'plant', protype: 'newBuilding' },
      { requestid: 'warehouse', protype: 'conversion' },
    ],
    uf_bugdet_typelist: [
      { requestid: 'interior', typeid: smallCategory, codename: '内墙乳胶漆' },
      { requestid: 'exterior', typeid: smallCategory, codename: '外墙乳胶漆' },
      { requestid: 'coatings', typeid: topCategory, codename: '建筑涂料' },
    ],
  },
}
