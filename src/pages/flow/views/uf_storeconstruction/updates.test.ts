import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

const store = { params: ['JS002'], table: 'uf_storeconstruction', where: { requestid: thisRequest } }
const claim = { ...store, params: ['JS002', ''] }
const heldBy = (id: string, isdelete: number) => ({
  spared: [{ requestid: id, storecode: 'JS002' }],
  others: { requestbase: [{ id, isdelete }] },
})

testUpdates(form, {
  setStoreNumber: { ...store, before: { storecode: 'JS001' }, after: { storecode: 'JS002' } },
  claimStoreNumber: [
    { ...claim, after: { storecode: 'JS002' } },
    { ...claim, before: { storecode: 'JS001' }, after: {} },
    { ...claim, params: ['JS002', 'JS001'], before: { storecode: 'JS001' }, after: { storecode: 'JS002' } },
    { ...claim, ...heldBy('deleted', 1), after: { storecode: 'JS002' } },
    { ...claim, ...heldBy('living', 0), after: {} },
  ],
})
