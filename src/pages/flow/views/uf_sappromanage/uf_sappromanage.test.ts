import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const responding = '8a8ad094466663f80146699957d2012c'
const arriving = '8a8ad094466663f8014669a1d2f601f6'
const booking = '8a8ad094466663f801466a055b5f0577'
const result = '2024-05-10 10:00:00'
const refused = () => Promise.reject(new Error('refused'))
const handler = (id: string) => ({ id, runattentman: id, runattentman_name: '李四' })

const open = (layout: string, { log = [] as object[], main = {}, entry = (): unknown => '', clock = (): unknown => ({ result }) }) =>
  openLayout(form, layout, {
    main: { description: '无法过账', arrivetime: '2024-05-09 08:00:00', ...main },
    tables: { uf_operatsublist: log },
    lookups: { handlerLogEntryOfUser: entry },
    endpoints: { getCommonFieldByUserInfo: clock },
  })

it.each([
  ['the first handler', responding, {}, 'A', { orderno: '1', responsetime: result, requestid: 'request' }],
  [
    'into a stored row without a handler',
    responding,
    { log: [{ id: 'a', place: '上海' }] },
    'M',
    { id: 'a', orderno: '1', responsetime: result },
  ],
  ['the third', '8a8ad09447234bb10147243ff8d874f8', { log: [handler('a'), handler('b')] }, 'A', { orderno: '3', responsetime: result }],
  ['the second, after one whose name is not told', responding, { log: [{ id: 'a', runattentman: 'a' }] }, 'A', { orderno: '2' }],
  ['with the time of arrival', arriving, {}, 'A', { responsetime: '2024-05-09 08:00:00' }],
  ['without a time when the server refuses to tell it', responding, { clock: refused }, 'A', { responsetime: '' }],
  ['without a time when the server tells none', responding, { clock: () => null }, 'A', { responsetime: '' }],
])('logs %s', async (_, layout, script, operation, values) => {
  const { submit, saved } = await open(layout, script)
  await submit()
  expect(saved.flat().map(set => [set.operatetype, valuesOf(set)])).toMatchObject([[operation, { runattentman: 'me', ...values }]])
})

it.each([
  ['he stands in the log', () => 'me'],
  ['the server refuses to tell', refused],
  ['no answer comes', () => Promise.reject(silence)],
])('does not log the handler again when %s', async (_, entry) => {
  const { submit, saved } = await open(responding, { log: [handler('me')], entry })
  expect([await submit(), saved]).toEqual([true, []])
})

it.each([
  ['2024-05-09 11:00', true],
  ['2024-05-09 09:00', false],
  ['2024-05-13 23:00', true],
  ['2024-05-14 10:00', false],
  ['', true],
])('takes an exam at "%s": %s', async (testtime, passes) => {
  const { submit, said } = await open(booking, { main: { testtime } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['请预约3天之内的考试时间！']])
})

it.each([refused, () => null])('books no exam without the time of the server', async clock => {
  const { submit } = await open(booking, { main: { testtime: result }, clock })
  expect(await submit()).toBe(false)
})
