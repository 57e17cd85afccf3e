import type { Sample } from '@gateway/sample'
import { chengdu, codesOf, division, ningbo } from '../shared/customerAccounts.server'

const transferOut = (adjustcash: number) => ({ uf_exportcashs: [{ custname: ningbo.name, rebatecash: 12600, adjustcash }] })
const transfer = { main: { remark: '两家客户同属一位经营者，双方已书面同意调拨返利。' } }

export const sample: Sample = {
  main: {
    custid: ningbo.finance,
    custname: ningbo.name,
    belongdept: division,
    returnprofit: 12600,
    interest: 3480,
    deamount: 3480,
    remark: '客户书面同意以上半年返利冲减所欠利息。',
  },
  tables: { ...transferOut(8000), uf_importcashs: [{ custname: chengdu.name, adjustcash: 8000 }] },
  layouts: { 'transfer-check': transfer, 'transfer-review': transfer },
  refused: { 'transfer-check': { ...transfer, tables: transferOut(15000) } },
  choices: { custid: codesOf('finance', ningbo) },
}
