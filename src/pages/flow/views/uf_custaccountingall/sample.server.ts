import type { Sample } from '@gateway/sample'
import { division, ningbo } from '../shared/customerAccounts.server'

const account = (accounttype: string, overduemoney: number, notoverduemoney: number) => ({
  customerno: ningbo.code,
  customername: ningbo.name,
  dept: division,
  duemoney: overduemoney + notoverduemoney,
  overduemoney,
  notoverduemoney,
  accounttype,
})

export const sample: Sample = {
  main: { reason: '年末核对客户各账户的应收余额' },
  tables: { uf_custaccountallslave: [account('retail', 0, 56000), account('project', 32000, 148000)] },
  choices: { 'uf_custaccountallslave.accounttype': { retail: '零售账户', project: '工程账户' } },
}
