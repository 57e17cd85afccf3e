import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'
import { activity, meetingType, newcomer, signedFor, withForecast } from './options'

const uf_activitypay_ext = [{ id: 'photos', sfaysxgt1: 'a', sfakyqdhd2: 'b', sfajd1: 'c' }]
const stored = { hxamount: '800', applydate: '2015-06-01', isnew: '1', meetingnum: '50', hyattach2: 'd,,e' }
/** Opens the layout whose id ends so. */
const open = (end: string, main: object, lookups = {}, tables: Record<string, object[]> = { uf_activitypay_ext }) =>
  openLayout(
    form,
    form.layoutids.find(id => id.endsWith(end))!,
    { main: { ...stored, ...main }, tables, lookups },
  )

/** A word for one key of each kind of evidence. */
const words: Record<string, string> = {
  hyattach: 'uploads',
  hyattach2: 'ids',
  invoiceattach: 'files',
  hyattach2_fj: 'meeting',
  sfaysxgt1_fj: 'advertising',
  sfakyqdhd2_fj: 'opening',
  sfajd1_fj: 'store',
  uf_hxfpb: 'invoices',
  zpscore1: 'scores',
  policy: 'forecast',
}
async function evidence(...request: Parameters<typeof open>) {
  const { shown, faults } = await open(...request)
  expect(faults).toEqual([])
  return shown()
    .flatMap(key => words[key] ?? [])
    .join(' ')
}

it.each([
  ['2516', 'uploads ids files invoices', 'advertising invoices', 'opening invoices', 'store'],
  ['299e', 'files meeting invoices', 'advertising', 'opening scores', ''],
  ['0f7c', 'invoices', 'invoices', 'invoices', 'store invoices'],
  ['0fd2', 'invoices', 'invoices', 'invoices', 'store invoices'],
  ['1998', '', 'advertising', '', ''],
  ['4d7e', 'files meeting invoices', '', '', 'store'],
  ['4b06', 'uploads files meeting invoices', 'advertising', 'opening scores', ''],
  ['4c9c', 'uploads files meeting invoices', 'advertising', 'opening scores', ''],
  ['4d5e', 'files meeting invoices', '', '', ''],
  ['4db1', 'files meeting invoices', 'advertising', 'opening scores', ''],
])('…%s shows the evidence of each kind of activity', async (layout, meeting, advertising, opening, store) => {
  const shown = await Promise.all(Object.values(activity).map(activitytype => evidence(layout, { activitytype })))
  expect(shown).toEqual([meeting, advertising, opening, store, store])
})

it.each([
  [{ meetingtype: meetingType.upTo30, meetingnum: '30' }, true],
  [{ meetingtype: meetingType.upTo30, meetingnum: '31' }, false],
  [{ meetingtype: meetingType.upTo30, meetingnum: '31', sqspdflow: 'leave' }, true],
  [{ meetingtype: meetingType.upTo30, meetingnum: '0' }, true],
  [{ meetingtype: meetingType.upTo30, meetingnum: '20多' }, false],
  [{ meetingtype: meetingType.upTo10, meetingnum: '10' }, true],
  [{ meetingtype: meetingType.upTo10, meetingnum: '11' }, false],
  [{ meetingtype: meetingType.anySize }, true],
  [{ isnewhumres: newcomer }, true],
])('uploaded pictures of a meeting with %o count: %s', async (main, count) => {
  expect((await evidence('4d7e', { activitytype: activity.meeting, ...main })).includes('uploads')).toBe(count)
})

it.each([
  ['299e', { activitytype: activity.meeting, meetingnum: '' }, 'invoices'],
  ['4b06', { activitytype: activity.meeting, meetingnum: '' }, 'uploads ids files invoices'],
  ['4b06', { activitytype: activity.meeting, hyattach2: '' }, 'uploads ids files invoices'],
  ['1998', { activitytype: activity.advertising, applydate: '2015-05-31' }, ''],
  ['4b06', { activitytype: activity.opening, applydate: '' }, 'scores'],
  ['2516', { activitytype: activity.store, isnew: '0' }, 'store'],
  ['2516', { activitytype: activity.store, isnew: '' }, ''],
  ['4d7e', { activitytype: activity.store, isnew: '0' }, ''],
  ['4d5e', { meetingtype: meetingType.upTo10 }, 'forecast'],
  ['4d7e', { meetingtype: meetingType.upTo10 }, ''],
  ['4d7e', { meetingxz: withForecast }, 'forecast'],
  ['2516', { meetingxz: withForecast }, ''],
])('…%s with %o shows "%s"', async (layout, main, shown) => expect(await evidence(layout, main)).toBe(shown))

it('goes on without a row of pictures', async () => {
  expect(await evidence('299e', { activitytype: activity.opening }, {}, {})).toBe('scores')
})

it.each([
  ['4c9c', activity.meeting, 'hyattach2_fj', ['1、SFA会议/用餐照片1.jpg', '2、SFA会议/用餐照片2.jpg', '3、SFA会议/用餐照片3.jpg']],
  ['0fd2', activity.store, 'sfajd1_fj', ['1、SFA核销效果图二1.jpg']],
])('…%s links every piece of a list, and saves no link', async (layout, activitytype, key, texts) => {
  const { formData, submit, saved } = await open(layout, { activitytype })
  expect([formData[key].match(/(?<=">)[^<]+/g), await submit(), saved]).toEqual([texts, true, []])
})

it.each([
  ['4b06', 'scjlscore'],
  ['4db1', 'cwscore'],
])('…%s asks for its own three scores of an opening ceremony, and of nothing else', async (layout, score) => {
  const { submit, edit } = await open(layout, { activitytype: activity.opening })
  await edit({ [`${score}1`]: '9', [`${score}2`]: '8' })
  expect(await submit()).toBe(false)
  await edit({ [`${score}3`]: '0' })
  expect(await submit()).toBe(true)
  expect(await (await open(layout, { activitytype: activity.advertising })).submit()).toBe(true)
})

const both = { signer: 'clerk', signtime: '2024-05-01 10:00' }
it.each([
  ['4db1', () => [both], signedFor, true],
  ['4db1', () => [both], 'another', false],
  ['4db1', () => [{ ...both, signtime: null }], signedFor, false],
  ['4db1', () => [], '', true],
  ['1998', () => [{ ...both, signer: '' }], '', true],
  ['1998', () => [{ signer: null, signtime: '' }], signedFor, false],
  ['1998', () => Promise.reject(new Error('refused')), '', true],
])('…%s passes only what was signed for (%#)', async (layout, signing, signstatus, passes) => {
  const { submit, said } = await open(layout, { signstatus }, { signing })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['请先签收后，再提交流程']])
})

it.each(['4db1', '1998'])('…%s passes nothing while no reply tells whether it was signed for', async layout => {
  const { submit, saved } = await open(layout, { signstatus: signedFor }, { signing: () => Promise.reject(silence) })
  expect([await submit(), saved]).toEqual([false, []])
})

it.each([
  ['two others', (id: string) => [{ requestid: `${id}-2` }, { requestid: `${id}-1` }], [{ id: 'main', hxjl: 'store-2,store-1' }]],
  ['none', () => [], []],
  ['no answer', () => Promise.reject(silence), []],
])('saves the other write-offs of the store: %s', async (_, otherWriteOffs, changes) => {
  const { submit, saved } = await open('0f7c', { relatedflow: 'store', hxjl: 'earlier' }, { otherWriteOffs })
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, changes])
})
