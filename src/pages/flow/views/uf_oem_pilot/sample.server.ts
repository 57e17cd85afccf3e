import { inDays, type Sample } from '@gateway/sample'
import { customer, division } from '../shared/customerAccounts.server'

const buyer = customer('wuxi-taihu', 'KH300736', '无锡太湖装饰材料有限公司')
const notInMaster = '8a8ad0f86396ccac01639b7d74911982'
const putty = { product: '耐水腻子粉', quantity: 400, suppid: '100826' }
const mortar = { product: '抗裂砂浆', quantity: 200, suppid: '100826' }

export const sample: Sample = {
  main: {
    custname: buyer.id,
    soldno: buyer.code,
    saledeptname: division,
    kefadate: `${inDays(4)} 08:30:00`,
    deliverydate: '',
    reason: '新代工厂首批试单，合格后转为正式供货',
  },
  tables: { uf_oem_pilot_sub: [putty, mortar] },
  layouts: { '8a8ad0de5f489b7a015f7043b0b26c46': { main: { sfzskh: notInMaster, custname: '宜兴新城涂装工程队' } } },
  refused: { '8a8acee27562ebdb01756307a11d0c01': { tables: { uf_oem_pilot_sub: [putty, { ...mortar, suppid: '' }] } } },
  choices: { sfzskh: { 'in-master': '是', [notInMaster]: '否' }, custname: { [buyer.id]: buyer.name } },
  others: {
    uf_customer_services: [{ ...buyer.accountRecord, servicemanagement: division, saleorg: '1010' }],
    uf_oem_soldday: [{ soldcode: '1010', attachday: 5 }],
  },
}
