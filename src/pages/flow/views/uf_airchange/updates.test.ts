import { expect } from 'vitest'
import { today } from '@/flow'
import form from '.'
import { testUpdates } from '../updates.server'

const now = expect.stringContaining(today())

testUpdates(form, {
  addBookingTask: {
    params: ['JP1', 'xc', 'flight', 'jpbg'],
    table: 'uf_tmc_push_task',
    adds: true,
    where: { flowno: 'JP1', source: 'xc', pushtype: 'flight' },
    after: { id: expect.stringMatching(/^\w{32}$/), flowtype: 'jpbg', pushstatus: '0', flowstatus: '1', createtime: now, updatetime: now },
  },
})
