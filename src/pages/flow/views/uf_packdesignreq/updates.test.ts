import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

const main = { params: ['2024-03-01'], table: 'uf_packdesignreq', where: { requestid: thisRequest } }

testUpdates(form, {
  planDate: { ...main, after: { plandate: '2024-03-01' } },
  remindDate: { ...main, after: { reminddate: '2024-03-01' } },
})
