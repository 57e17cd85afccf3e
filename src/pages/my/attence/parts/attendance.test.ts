import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { navigateTo } from '@/runtime'
import { request } from '@/utils/request'
import { attendance, replacementType } from './attendance'
import PunchCard from './PunchCard.vue'

vi.mock('@/utils/request')
vi.mock('@/runtime', () => ({ navigateTo: vi.fn() }))

/** Ends the last call for a day or a month. */
let waiting: Record<string, (record?: object, code?: number) => Promise<unknown>>
beforeEach(() => {
  waiting = {}
  vi.mocked(request).mockImplementation(
    (_, { date, month }: any) =>
      new Promise(resolve => (waiting[date ?? month] = (record, code = 200) => (resolve({ code, data: [record] }), flushPromises()))),
  )
})
afterEach(() => void vi.useRealTimers())
async function choosing(...dates: string[]) {
  const shown = attendance()
  for (const date of dates) {
    shown.curDate = date
    await flushPromises()
  }
  return shown
}

test('late answers for an earlier day and month change nothing of what shows', async () => {
  const shown = await choosing('2024-03-05', '2024-04-01')
  await waiting['2024-04-01']!({ zjssb1: '08:01:00' })
  await waiting['202404']!({ zycqss: 176 })
  await waiting['2024-03-05']!({ zjssb1: '09:59:00' })
  await waiting['202403']!({ zycqss: 168 })
  expect([shown.cardRecord, shown.totals]).toEqual([{ zjssb1: '08:01:00' }, { zycqss: 176 }])
})

test('a refused day counts as failed, not as one without punches; a day to come is not asked for', async () => {
  const shown = await choosing('2024-03-05')
  await waiting['2024-03-05']!(undefined, 500)
  expect(shown.status).toBe('failed')
  shown.curDate = '2999-01-01'
  await flushPromises()
  expect([shown.status, shown.cardRecord, waiting['2999-01-01']]).toEqual(['ready', undefined, undefined])
})

test('a calendar that stays open overnight turns to the new day, unless another one was chosen', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date('2024-03-31T23:50') })
  const open = await choosing()
  const back = await choosing('2024-03-05')
  await waiting['2024-03-31']!({ zjssb1: '08:01:00' })
  vi.setSystemTime(new Date('2024-04-01T08:20'))
  vi.advanceTimersByTime(60_000)
  await flushPromises()
  expect([open.curDate, open.cardRecord, back.curDate]).toEqual(['2024-04-01', undefined, '2024-03-05'])
  await waiting['2024-04-01']!({})
  expect([open.status, open.month]).toEqual(['ready', '202404'])
})

test('a day that was still to come when it was chosen is asked for once it is there', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date('2024-03-31T23:50') })
  const shown = await choosing('2024-04-01')
  expect(waiting['2024-04-01']).toBeUndefined()
  vi.setSystemTime(new Date('2024-04-01T08:20'))
  vi.advanceTimersByTime(60_000)
  await flushPromises()
  await waiting['2024-04-01']!({ zjssb1: '08:01:00' })
  expect(shown.cardRecord).toEqual({ zjssb1: '08:01:00' })
})

test('an abnormal day without punches gets its reason from the month, also when that comes later', async () => {
  const shown = await choosing('2024-03-05')
  await waiting['2024-03-05']!({ zkqjg: '异常', zqjcclb: '休息日' })
  expect(shown.noRecordReason).toBe('')
  await waiting['202403']!({ userKqMonthAbnoResultRespDTO: [{ datum: '2024-03-05', zqjyclb: '旷工' }] })
  expect(shown.noRecordReason).toBe('旷工')
})

test('the type of a replacement says which end of the day is missing', () => {
  const days = [{ card_BEGIN: 'x', card_END: 'x' }, {}, { card_END: 'x' }, { card_BEGIN: 'x' }]
  expect(days.map(day => replacementType(day, 'am'))).toEqual(['0', '1', '2', '3'])
})

const replaced = { signingIn: '2', signingOut: '3', both: '1', unnamed: '0' }
test.each([
  [['08:24', '12:01', '13:15', ''], '', replaced.signingOut],
  [['', '12:01', '13:15', '18:02'], replaced.signingIn, ''],
  [['', '12:01', '13:15', ''], replaced.signingIn, replaced.signingOut],
  [['', '', '13:15', ''], replaced.both, replaced.signingOut],
  [['08:24', '', '13:15', '18:02'], replaced.unnamed, ''],
])('of the punches %j each half of the day offers to replace only what it lacks', (punches, ...offered) => {
  const [zjssb1, zjsxb1, zjssb2, zjsxb2] = punches
  const record = { zjssb1, zjsxb1, zjssb2, zjsxb2, card_BEGIN: zjssb1, card_END: zjsxb2, daynote: '漏刷卡' }
  const offers = (['am', 'pm'] as const).map(half => {
    const button = mount(PunchCard, { props: { record, half, abnormal: true } }).find('button')
    if (!button.exists()) return ''
    button.element.click()
    return new URL(vi.mocked(navigateTo).mock.lastCall![0], 'http://app').searchParams.get('replacementType')
  })
  expect(offers).toEqual(offered)
})
