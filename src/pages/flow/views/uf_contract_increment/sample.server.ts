import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const projectSalesman = personId(106)
const typeid = '8a8ad0a03d240e14013d2480c08f0005'

export const sample: Sample = {
  main: {
    applier: projectSalesman,
    nowcontractsum: 120,
    newamount: 30,
    applycontractsum: 150,
    currentcredit: 86000,
    amountthisyear: 1135000,
    applyednum: '1',
    reason: '甲方追加两栋楼的外墙涂料，原合同额度不足。',
  },
  layouts: {
    '8a8ace58847f4c3101847f7cb105087e': { main: { applycontractsum: '' } },
    'volume-plan': { main: { bombig: 'outside-paints', bommiddle: 'elastic-paints', bomsmall: 'elastic-paints' } },
  },
  tables: { uf_contract_quantize: [{ amount: 480000 }, { amount: 260000 }] },
  choices: {
    contractid: { 'facade-contract': '滨江花园外墙涂料直销合同' },
    customername: { 'facade-dealer': '宁波安居装饰工程有限公司' },
  },
  others: {
    selectitem: [
      { id: 'outside-paints', objname: '外墙涂料', typeid },
      { id: 'inside-paints', objname: '内墙涂料', typeid },
      { id: 'elastic-paints', objname: '弹性涂料', typeid, pid: 'outside-paints' },
      { id: 'stone-paints', objname: '真石漆', typeid, pid: 'outside-paints' },
      { id: 'latex-paints', objname: '工程乳胶漆', typeid, pid: 'inside-paints' },
    ],
  },
}
