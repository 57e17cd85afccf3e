import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

const store = { params: ['JS002'], table: 'uf_storeconstruction', where: { requestid: thisRequest } }
const heldBy = (id: string, isdelete: number) => ({
  spared: [{ requestid: id, storecode: 'JS002' }],
  others: { requestbase: [{ id, isdelete }] },
})

testUpdates(form, {
  setStoreNumber: { ...store, before: { storecode: 'JS001' }, after: { storecode: 'JS002' } },
  claimStoreNumber: [
    { ...store, after: { storecode: 'JS002' } },
    { ...store, before: { storecode: 'JS001' }, after: {} },
    { ...store, ...heldBy('deleted', 1), after: { storecode: 'JS002' } },
    { ...store, ...heldBy('living', 0), after: {} },
  ],
})
