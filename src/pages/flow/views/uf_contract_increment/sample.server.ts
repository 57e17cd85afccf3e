import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const projectSalesman = personId(106)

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
  },
  choices: {
    contractid: { 'facade-contract': '滨江花园外墙涂料直销合同' },
    customername: { 'facade-dealer': '宁波安居装饰工程有限公司' },
  },
}
