import { openLayout } from '@/flow/testing'
import { creditTypes, organisedBy, saleTypes } from '../shared/creditSales'
import form from '.'

const request = {
  distrdept: 'own',
  credittype: creditTypes.formal,
  sellcredittype: saleTypes.unsecured,
  creditorgtype: organisedBy.province,
  lastcreditamount: 40,
  applycreditamount: 300,
  ratifycreditamount: 200,
  suggcreditamount: 200,
  availcreditamount: 500,
  lastfinishratio: 70,
  validenddate: '2024-12-25',
  authvalidstartdate: '2024-03-01',
}
/** The dealer has 3000 unsecured on two accounts, 200.20 against a mortgage and 50.10 for the time being. */
const server = {
  serverDate: () => '2024-03-01',
  liveAccounts: () => [{ requestid: 'a' }, { requestid: 'b' }],
  formalLine: (account: string, saleType: string) => (saleType === saleTypes.unsecured ? 1500 : account === 'a' ? 200.2 : ''),
  temporaryLine: () => 50.1,
}
export const refused = () => Promise.reject(new Error('refused'))

/** Opens the layout whose id ends so, with a request that passes every check. */
export const open = (end: string, main: object = {}, { lookups, ...script }: Parameters<typeof openLayout>[2] = {}) =>
  openLayout(
    form,
    form.layoutids.find(id => id.endsWith(end))!,
    { ...script, main: { ...request, ...main }, lookups: { ...server, ...lookups } },
  )
