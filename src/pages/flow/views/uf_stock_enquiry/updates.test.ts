import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

testUpdates(form, {
  confirmedPrices: {
    params: ['2', '100', '80'],
    table: 'uf_stock_enquiry_sub',
    where: { requestid: thisRequest, subno: 2 },
    after: { qyprice: 100, hyprice: 80 },
  },
})
