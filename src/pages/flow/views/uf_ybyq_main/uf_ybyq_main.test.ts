/*
 * Opens single nodes of the form, mostly with invented lookups, edits or submits them, and
 * compares what is shown, said and saved. The cases follow the rules of the form: the make date,
 * the reflectance standards, the checks of colours and scheduling, the visible fields, the time
 * stamps, the places under a province and the note of a failed cooperation. Lookups that refuse
 * are tried as well, since a failed question must neither block the submission nor wipe out what
 * was there.
 */
import { describe, expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'
import { met, notMet } from './fields'

const { yes, no } = yesNoLists.standard
/**
 * A function, so that each question gets its own rejection at the moment it is asked.
 */
const refused = () => Promise.reject(new Error('refused'))
const tinting = '8a8ad09448f76bc8014907a4f6290743'

describe('the make date', () => {
  const monday = '2024-05-06'
  // Answers like the holiday lookup: a count of 1 for the listed days and 0 for others.
  const off =
    (...days: string[]) =>
    (day: string) => [{ count: Number(days.includes(day)) }]
  // The stored state differs from what the lookup tells, which makes it visible whether the record
  // was taken over.
  const open = (lookups: Record<string, (day: string) => unknown>) =>
    openLayout(form, '8a8acee276b443fc0176b6bc5cb36739', { main: { spnum: 'YB1', ybstate: 'old', ybstate_name: '旧' }, lookups })

  // Each row gives the sign date, the days of making, the holidays and the expected text. `6.9`
  // counts as 6 and ends on Saturday the 11th; 7 passes over Sunday the 12th to the 13th. The
  // limit of 100 steps counts Sundays too, so 200 days end 100 calendar days after 6 May, on 14
  // August. When the 7th goes unanswered it is taken for a holiday like the 6th, and the 8th is
  // the one day that counts.
  it.each([
    ['the sign date counts', `${monday} 15:00:00`, '1', off(), monday],
    ['Saturday counts', monday, '6.9', off(), '2024-05-11'],
    ['Sunday does not', monday, '7', off(), '2024-05-13'],
    ['signed on a Sunday', '2024-05-05', '1', off(), monday],
    ['holidays', monday, '2', off('2024-05-07', '2024-05-08', '2024-05-09'), '2024-05-10'],
    ['no number of days', monday, '待定', off(), monday],
    ['more than a hundred days', monday, '200', off(), '2024-08-14'],
    ['a day unanswered after a holiday', monday, '1', (day: string) => (day === '2024-05-07' ? refused() : off(monday)(day)), '2024-05-08'],
    ['no sign date', '', '3', off(), '制作中'],
  ])('%s', async (_, signdate, makedate, holidayCount, text) => {
    const { formData, submit, saved } = await open({ sampleRequest: () => [{ state: '制作中', signdate, makedate }], holidayCount })
    expect(formData.ybstate_name).toBe(text)
    await submit()
    // The state replaces the old one and is saved; the computed day is only displayed and must not
    // reach the server.
    expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', ybstate: '制作中' }])
  })

  it('is left out when the record cannot be read', async () => {
    const { formData, submit, saved } = await open({ sampleRequest: refused })
    // Without a record the old text stays, and the submission passes with nothing to save.
    expect([formData.ybstate_name, await submit(), saved]).toEqual(['旧', true, []])
  })
})

/**
 * AX and AY are the two scales of one standard. A names that standard without `ifjg`, so no scale
 * can be picked and no verdict is given.
 */
const standards = {
  AX: { jcbz: '8a8acee277aa23c10177c24c28da4849', ifjg: '8a8acee277d96a3b0177dcfa99d06a83' },
  AY: { jcbz: '8a8acee277aa23c10177c24c28da4849', ifjg: '8a8acee277d96a3b0177dcfa99d06a84' },
  A: { jcbz: '8a8acee277aa23c10177c24c28da4849' },
  B: { jcbz: '8a8acee277aa23c10177c24c28da484a' },
  C: { jcbz: '8a8acee277aa23c10177c24c28da484b' },
  D: { jcbz: '8a8acee277aa23c10177c24c28da484c' },
  unknown: { jcbz: 'other' },
}
// Most rows sit on a bound. For C and D a lightness on a bound falls into the band below: C at 95
// needs 0.95 - 0.15 = 0.8. For AX, AY and B it belongs to the band it opens. A reflectance that is
// no number fails the comparison and counts as not met, whereas a lightness that is no number, or
// a value that is empty or zero, gives no verdict.
it.each([
  ['AX', '95', '0.8925', '0.85', met],
  ['AX', '95', '0.89', '0.85', notMet],
  ['AY', '95', '0.85', '0.85', met],
  ['AY', '40', '0.4', '0.4', met],
  ['AY', '39.9', '1', '1', notMet],
  ['B', '60', '0.49', '0.6', notMet],
  ['B', '57.7', '0.42', '0.577', met],
  ['C', '95', '0.8', '0.8', met],
  ['C', '80', '0.65', '0.8', met],
  ['C', '30', '0.25', '0.39', notMet],
  ['D', '85', '0.7', '0.75', met],
  ['D', '55', '0.4', '0.45', met],
  ['D', '55', '0.4', '0.44', notMet],
  ['B', '90', '高', '0.9', notMet],
  ['B', '亮', '0.9', '0.9', ''],
  ['B', '90', '0.9', '', ''],
  ['B', '90', '0', '0.9', ''],
  ['A', '90', '0.9', '0.9', ''],
  ['unknown', '90', '0.9', '0.9', ''],
] as const)('judges by standard %s the lightness %s with %s and %s', async (standard, l, tsr, nir, verdict) => {
  const tables = { uf_tsyybyq: [{ id: 'line', isfhbz: 'stored', ...standards[standard] }] }
  const { formData, edit } = await openLayout(form, tinting, { tables })
  // A remark is not among the judged values, so the stored verdict has to survive its change.
  await edit({ beizhu: '加急' }, formData.uf_tsyybyq[0])
  expect(formData.uf_tsyybyq[0].isfhbz).toBe('stored')
  await edit({ l, tsr, nir }, formData.uf_tsyybyq[0])
  // An empty verdict here shows that the stored one was cleared although no new one could be
  // reached.
  expect(formData.uf_tsyybyq[0].isfhbz).toBe(verdict)
})

// Empty colours pass. The first refusal ends the check, so one message is expected even where
// several colours are wrong. In the last row the colours pass and the scheduling is refused, yet
// the flag is already set, because the colours are checked first.
it.each([
  [[{ sh: 'N-20', ztsh: '123' }, {}], no, undefined, yes],
  [[{ sh: 'n20', ztsh: 'a' }], no, /^色号/, ''],
  [[{ sh: 'N20', ztsh: 'N 1' }, { sh: 'N_1' }], no, /^中涂色号/, ''],
  [[{ sh: 'N20' }], yes, /^排单子表不能为空/, yes],
])('checks the colours %j, then the scheduling', async (lines, tosmes, refusal, flag) => {
  const tables = { uf_tsyybyq: lines.map((line, n) => ({ id: `line${n}`, ...line })) }
  const { submit, said, formData } = await openLayout(form, tinting, { main: { spnum: 'YB1', tosmes }, tables })
  expect([await submit(), said, formData.iscolorflag]).toEqual([!refusal, refusal ? [expect.stringMatching(refusal)] : [], flag])
})

// A refused attempt must not keep the correction from being saved. The one scheduling line
// satisfies the check when `tosmes` is yes, and being unchanged it is not saved again.
it.each([no, yes])('saves a corrected colour number whether or not the request goes to scheduling', async tosmes => {
  const tables = { uf_tsyybyq: [{ id: 'line', sh: 'n1' }], uf_pdxx: [{ id: 'plan', code: 'FS' }] }
  const { submit, edit, saved, formData } = await openLayout(form, tinting, { main: { tosmes }, tables })
  expect(await submit()).toBe(false)
  await edit({ sh: 'N1' }, formData.uf_tsyybyq[0])
  expect(await submit()).toBe(true)
  expect(saved.flat().map(valuesOf)).toEqual([
    { id: 'line', sh: 'N1' },
    { id: 'main', iscolorflag: yes },
  ])
})

// A `?` after a key marks what may be filled in; without it the same keys are shown for reading
// only.
it.each([
  [yes, ['uf_pdxx?', 'code?', 'plandate?']],
  [no, ['uf_pdxx', 'code', 'plandate']],
])('lets the scheduling be filled in only where it is asked for', async (tosmes, keys) => {
  const { shown } = await openLayout(form, tinting, { main: { tosmes } })
  expect([...shown().filter(key => key.startsWith('uf_pdxx')), ...shown('uf_pdxx')]).toEqual(keys)
})

const affirmed = '8a8ad09448964a7c01489c7e9525093f'
/**
 * The third type is in both lists of the rules, the fifth only in the longer one, which tells the
 * nodes using `threeTypes` from those using `fiveTypes`.
 */
const [third, fifth] = ['8a8acee2749128f6017494f0b1e84ce8', '8a8acee27553698a01755452c5fe6a76']
const [billing, reading, sending] = [
  '8a8ad09448f76bc8014907a7756207c2',
  '8a8acee27f6289af017f6cd4daa55bba',
  '8a8ad0b965dc443a0165dc7c0d120276',
]
// After the values come the keys that must show and those that must not. Billing hides `xmbh` with
// the prices for the third type but nothing for the fifth; the reading nodes hide `dkhjl` instead.
// The `!` marks a company type that has to be chosen.
it.each([
  [billing, { companytipe: third, ifzj: yes }, ['dkhjl', 'jjqk'], ['xmbh', 'pricesum', 'yqprice']],
  [billing, { companytipe: fifth }, ['xmbh', 'pricesum', 'yqprice'], ['jjqk']],
  [reading, { companytipe: fifth, sfjj: affirmed, sfcl: yes }, ['xmbh', 'qtjjsm', 'ifcf'], ['dkhjl', 'yqprice']],
  [tinting, { companytipe: fifth }, ['dkhjl'], ['companytipe', 'xmbh', 'yqprice']],
  [tinting, { companytipe: '8a8ad0945626a68f0156354e655c4971' }, ['companytipe!', 'yqprice'], ['ifcf']],
  [reading, { xcdy: affirmed }, ['uf_tsyybyq', 'province', 'hitsampleaddress'], ['uf_pdxx']],
  [sending, { xcdy: affirmed }, ['xcdy', 'demandprofile'], []],
  [sending, { xcdy: 'other' }, [], ['xcdy', 'demandprofile']],
])('%s shows what %j calls for', async (layout, main, visible, hidden) => {
  const { shown } = await openLayout(form, layout, { main, tables: { uf_paint_sub: [{ id: 'paint', yqprice: '9' }] } })
  const keys = [...shown(), ...shown('uf_paint_sub')]
  // Equality fails both when a wanted key is missing and when an unwanted one shows. Keys named in
  // neither list are ignored.
  expect([...visible, ...hidden].filter(key => keys.includes(key))).toEqual(visible)
})

// The first two nodes take the server's time, fixed below in 2021. The third uses the device's
// clock, so its pattern only demands a full time in another year.
it.each([
  [billing, 'billgetdate', /^2021-05-11 14:03:07$/],
  [sending, 'realoutdate', /^2021-05-11 14:03:07$/],
  ['8a8ad09448f76bc8014907a7f5cd07ee', 'realoutdate', /^(?!2021)\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/],
])('%s stamps %s by its own clock', async (layout, key, time) => {
  const { submit, saved } = await openLayout(form, layout, {
    main: { reason: '客户看样' },
    lookups: { serverTime: () => '2021-05-11 14:03:07' },
  })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', [key]: expect.stringMatching(time) }])
})

it('offers the places under each province, and keeps them when the next ones are refused', async () => {
  const { page, edit, submit } = await openLayout(form, '8a8ad09448f76bc80149079de6ba0549', {
    main: { province: 'anhui', province2: 'jiangxi' },
    endpoints: {
      // Places under `hubei` are refused; any other province gets one place named after it, so
      // that a list tells where it came from.
      getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) =>
        pid === 'hubei' ? refused() : { [pid]: [{ id: `in ${pid}` }] },
    },
  })
  await edit({ province: 'hubei' })
  const offered = ['citytype', 'country2', 'city2', 'country'].map(key => page.sheet.item(key).list?.[0]?.id)
  // The change to `hubei` leaves the places of `anhui` on offer, doesn't touch the second pair of
  // fields, and doesn't block the submission.
  expect([offered, await submit()]).toEqual([['in anhui', 'in anhui', 'in jiangxi', 'in jiangxi'], true])
})

// An empty answer means no, but a refusal tells nothing, so the stored flag has to stay.
it.each([
  ['a record', () => [{ requestid: 'lost' }], yes],
  ['none', () => [], no],
  ['a refusal', refused, 'stored'],
])('notes a failed cooperation on the project: %s', async (_, finishedFailures, flag) => {
  const script = { main: { proname: 'project', ifgettarg: 'stored' }, lookups: { finishedFailures } }
  const { formData, submit } = await openLayout(form, '8a8acee27955823d01795968279f7712', script)
  expect([formData.ifgettarg, await submit()]).toEqual([flag, true])
})
