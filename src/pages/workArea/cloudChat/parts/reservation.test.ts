/*
 * Runs the reservation form against a real backend with sample data, to see what becomes of a
 * chosen slot that is already booked. The first test holds back the answer of the slot check and
 * changes the form meanwhile; the second books the slot beforehand in the user's own name.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { inDays } from '@gateway/sample'
import { onPage } from '../../parts/testing'
import { useReservation } from './reservation'

// The rest of the module stays real, as the form needs its other exports.
vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))
const backend = makeBackend()
const taken = backend.db.get('select yydx, yyrq, yysj from talk where yyrq = ?', inDays(1))!

// Each row gives what changes while the answer is under way, and the slot expected afterwards.
test.each([
  ['is cleared', {}, ''],
  ['leaves the slot that was chosen since', { yysj: 'another' }, 'another'],
  ['stays for the day that was chosen since', { yyrq: inDays(9) }, taken.yysj],
])('a slot that is taken %s', async (_, since, left) => {
  const { formData, late } = await onPage(backend, () => useReservation(taken.yydx, '导师'), ['haveAppointmentCurrentTime'])
  // The first round chooses the booked slot and lets its check go out; the second makes the later
  // change.
  for (const values of [{ yyrq: taken.yyrq, yysj: taken.yysj }, since]) {
    Object.assign(formData, values)
    await flushPromises()
  }
  await late[0]!()
  expect(formData.yysj).toBe(left)
})

test('whoever got no answer to his booking learns that the slot is his, and keeps it', async () => {
  const { user, call } = backend.as('demo')
  const { yydx } = taken
  const slot = { yydx, yyrq: inDays(12), yysj: taken.yysj }
  const { xzxl } = backend.db.get('select xzxl from talk')!
  // Booked past the form, which therefore knows nothing of it, as if the answer had been lost.
  expect(await call('submitFlowPavilionRoom', { ...slot, xzxl, syr: user.id })).toMatchObject({ code: 200 })
  const { formData } = await onPage(backend, () => useReservation(yydx, '导师'))
  const { objname } = backend.db.get('select objname from selectitem where id = ?', taken.yysj)!
  // The name is needed too, because the user's bookings are compared by `yysj_name`.
  Object.assign(formData, { yyrq: slot.yyrq, yysj: slot.yysj, yysj_name: objname })
  await flushPromises()
  await flushPromises()
  expect(formData.yysj).toBe(slot.yysj)
})
