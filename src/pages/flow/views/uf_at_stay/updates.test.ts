import { expect } from 'vitest'
import { thisRequest } from '@gateway/lookup'
import { today } from '@/flow'
import form from '.'
import { testUpdates } from '../updates.server'

const message = {
  params: ['13800000000', '欢迎'],
  table: 'common_mesg',
  adds: true,
  where: { phone: '13800000000' },
  after: { id: expect.stringMatching(/^\w{32}$/), content: '欢迎', inserttime: expect.stringContaining(today()), source: '住宿通知' },
}

testUpdates(form, {
  assignRoom: { params: ['A-201'], table: 'uf_at_stay', where: { requestid: thisRequest }, after: { rzfj: 'A-201' } },
  tellNewcomer: message,
  tellRoommate: message,
})
