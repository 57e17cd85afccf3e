import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { chengdu, type Customer, division, ningbo } from '../shared/customerAccounts.server'

const [demo, colleague] = [personId(2), personId(3)]
const overdue = ({ code, name }: Customer, gsdq: string, dygy: string) => ({
  custcode: code,
  custname: name,
  belongdept: division,
  dygy,
  gsdq,
  hkjh: '工程验收后分两期还清',
  remark: '',
})
const customers = (second: string) => ({ uf_extendcustpay_glb: [overdue(ningbo, '华东大区', demo), overdue(chengdu, '西南大区', second)] })

export const sample: Sample = {
  main: { reason: '甲方工程款结算推迟，申请延长客户付款期限' },
  tables: customers(demo),
  layouts: {
    '8a8acee27d702891017d703249720080': { main: { applier: demo } },
    '8a8acee27d702891017d7035350900b2': { tables: customers(colleague) },
  },
}
