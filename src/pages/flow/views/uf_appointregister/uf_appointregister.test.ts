import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const reservationtype = '8a8acee26f0e00cf016f11c4a4881b16'
const [himself, another] = ['8a8ad0f8642a93d001642b47caf93ac0', '8a8ad0f8642a93d001642b47caf93ac1']
const open = (staffname: string, postClass: () => unknown) =>
  openLayout(form, 'complete-registration', { main: { appliier: 'a', staffname }, lookups: { postClass } })

it.each([
  ['a listed class', 'a', () => [{ extselectitemfield3: '8a8adb63390439c30139045ff2a1002b' }], { ismanager: '0', selfoperate: himself }],
  ['no class', 'b', () => [{ extselectitemfield3: '' }], { ismanager: '1', selfoperate: another }],
  ['no such person', 'b', () => [], { selfoperate: another }],
  ['a refused look-up', 'a', () => Promise.reject(new Error('refused')), { selfoperate: himself }],
])('completes the record: %s', async (_, staffname, postClass, values) => {
  const { submit, saved } = await open(staffname, postClass)
  expect(await submit()).toBe(true)
  expect(valuesOf(saved[0]![0]!)).toEqual({ id: 'main', reservationtype, ...values })
})

it('saves nothing while the server is silent', async () => {
  const { submit, saved } = await open('a', () => Promise.reject(silence))
  expect([await submit(), saved]).toEqual([false, []])
})
