import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

testUpdates(form, {
  linePrice: {
    params: ['2', '80'],
    table: 'uf_stock_rates_sub',
    where: { requestid: thisRequest, subno: 2 },
    after: { price: 80, enterprice: 80 },
  },
})
