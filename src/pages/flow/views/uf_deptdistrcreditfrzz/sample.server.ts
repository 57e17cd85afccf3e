import type { Sample } from '@gateway/sample'
import { creditStates } from '../shared/creditSales'
import { bigRegion, divisionNames, levelNames, organisationNames } from '../shared/creditSales.server'
import { codesOf, type Customer, customer, division } from '../shared/customerAccounts.server'
import { contractedDealer, freeze, stateNames, unfreeze } from './options'

const { valid, frozen } = creditStates
const late = customer('jiaxing-nanhu', 'KH300561', '嘉兴南湖装饰材料有限公司')
const paidUp = customer('jiaxing-xiuzhou', 'KH300574', '嘉兴秀洲涂料经营部')
const direct = customer('jiaxing-hecheng', 'KH300589', '嘉兴禾城置业有限公司')
const customers = [late, paidUp, direct]
const lines = { lineofcredit: 400000, creditline: 50000 }

const unfreezing = ({ finance, name }: Customer) => ({
  main: {
    dealercode: finance,
    dealername: name,
    blockstate: frozen,
    isblock: unfreeze,
    freezereason: '逾期货款已全部结清，申请恢复赊销额度',
  },
})

export const sample: Sample = {
  main: {
    dealername: late.name,
    distrbigregion: bigRegion,
    regiontype: '地级市',
    ...lines,
    freezereason: '货款逾期超过60天，多次催收未回款，申请冻结赊销额度',
  },
  layouts: { '8a8acee271725e5e017173cac3481315': unfreezing(paidUp) },
  refused: { '8a8acee271725e5e017173cac3481315': unfreezing(direct) },
  choices: {
    dealercode: codesOf('finance', ...customers),
    dept: divisionNames,
    creditorgtype: organisationNames,
    distrlevel: levelNames,
    blockstate: stateNames,
    isblock: { [freeze]: '冻结', [unfreeze]: '解冻' },
  },
  others: {
    selectitem: [{ id: 'city-jiaxing', typeid: 'dealer-cities', objname: '嘉兴市' }],
    uf_customerinfo: customers.map(one => ({ ...one.masterRecord, city: 'city-jiaxing' })),
    uf_customer_finance: customers.map(one => ({ ...one.financeRecord, ...lines, state: one === late ? valid : frozen })),
    uf_customer_services: customers.map(one => ({ ...one.accountRecord, servicemanagement: division, bigregion: bigRegion })),
    V_CONTRACT_DISTRIBUTOR_KHLX: [late, paidUp].map(({ id }) => ({ distributorname: id, signdept: division, khlx: contractedDealer })),
  },
}
