import { expect } from 'vitest'
import { today } from '@/flow'
import form from '.'
import { testUpdates } from '../updates.server'

const now = expect.stringContaining(today())

testUpdates(form, {
  addBookingTask: {
    params: ['XC1', 'didi', 'car', 'xcjh'],
    table: 'uf_tmc_push_task',
    adds: true,
    where: { flowno: 'XC1', source: 'didi', pushtype: 'car' },
    after: { id: expect.stringMatching(/^\w{32}$/), flowtype: 'xcjh', pushstatus: '0', flowstatus: '1', createtime: now, updatetime: now },
  },
})
