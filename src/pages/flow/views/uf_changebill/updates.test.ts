import form from '.'
import { testUpdates } from '../updates.server'

testUpdates(form, {
  moveBill: { params: ['bill', 'chengdu'], table: 'uf_uf_custbillsub', where: { id: 'bill' }, after: { company: 'chengdu' } },
})
