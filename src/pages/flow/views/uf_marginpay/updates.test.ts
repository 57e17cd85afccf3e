import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

const main = { table: 'uf_marginpay', where: { requestid: thisRequest } }

testUpdates(form, {
  countPrint: [
    { ...main, after: { printnum: 1 } },
    { ...main, before: { printnum: 2 }, after: { printnum: 3 } },
  ],
})
