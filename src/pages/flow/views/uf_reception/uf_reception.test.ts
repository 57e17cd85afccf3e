import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const place = '8a8acee27b7d83bc017b7e1c91891ddb'
const today = () => '2024-05-10'

it.each([
  ['before the day', place, '2024-05-11', today, false, ['接待时间未结束，请在接待时间结束后再提交流程']],
  ['on the day', place, '2024-05-10', today, true, []],
  ['without a date', place, '', today, true, []],
  ['at another place', 'hotel', '2024-05-11', today, true, []],
  ['the server refuses its date', place, '2024-05-11', () => Promise.reject(new Error('refused')), true, []],
  ['the server is silent', place, '2024-05-10', () => Promise.reject(silence), false, []],
])('waits for the reception by the date of the server: %s', async (_, jiedaididian, receivedate, serverDate, passes, told) => {
  const { submit, said } = await openLayout(form, '8a8ad0a0390e430401392d768def2d83', {
    main: { title: '接待', jiedaididian, receivedate },
    lookups: { serverDate },
  })
  expect([await submit(), said]).toEqual([passes, told])
})
