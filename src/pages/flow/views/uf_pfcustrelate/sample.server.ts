import type { Sample } from '@gateway/sample'
import { ningbo } from '../shared/customerAccounts.server'

export const sample: Sample = {
  main: {
    oldcust: 'customer-anju-shop',
    oldcustid: 'KH200076',
    oldcustlimit: '6年',
    oldcuststate: 'customer-closed',
    newcust: ningbo.id,
    newcustid: ningbo.code,
    newcustlimit: '1年',
    newcuststate: 'customer-active',
  },
  layouts: { '8a8ad0b36420af6201643acdbfeb2ab2': { main: { flow: '' } } },
  choices: {
    oldcust: { 'customer-anju-shop': '宁波安居涂料商行' },
    newcust: { [ningbo.id]: ningbo.name },
    oldcuststate: { 'customer-active': '合作中', 'customer-closed': '已停用' },
  },
}
