import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { places, tripList, trips } from './trips'

const [completing, choosing, dispatching] = [
  '8a8acee279ad573a0179ae9e44922265',
  '8a8acee279ad573a0179b1861f365060',
  '8a8acee279ad573a0179ae8df7451f10',
]
const { station, airport, hotel, other } = places

it.each([
  [station, trips.fromStation, 'jstype? trainstation! traintime! trainaddress! beizhu?', '动车到站时间'],
  [station, trips.toStation, 'jstype? trainstation! traintime! trainaddress! beizhu?', '出发时间'],
  [station, trips.toHotel, 'jstype? beizhu?', '接送类型'],
  [airport, trips.fromAirport, 'jstype! airstation! flyno! flyldtime! flysddd! flycftime? flycfdd? flyqftime? beizhu?', '落地时间'],
  [airport, trips.toAirport, 'jstype! airstation! flycftime! flycfdd! flyqftime! beizhu?', '起飞时间'],
  [airport, '', 'jstype! airstation? flycftime? flycfdd? flyqftime? beizhu?', '机场'],
  [hotel, trips.fromHotel, 'jstype! jshotel! hoteljstime! hotelsddd! beizhu?', '接车酒店'],
  [hotel, trips.toHotel, 'jstype! jshotel! hoteljstime! hotelsddd! beizhu?', '送往酒店'],
  [hotel, '', 'jstype! beizhu?', '接送类型'],
  [other, trips.toHotel, 'ycfwms!', '用车服务描述'],
])('asks for what the trip needs: %#', async (jiesongaddress, jstype, open, label) => {
  const { page, shown } = await openLayout(form, completing, { main: { jiesongaddress, jstype } })
  expect(
    shown()
      .filter(key => !['jiesongaddress', 'driver', 'tel'].includes(key))
      .join(' '),
  ).toBe(open)
  expect(page.sheet.items.filter(item => !item.isHidden).map(item => item.label)).toContain(label)
})

it('offers the trips under the place, and keeps the chosen one', async () => {
  const { page, formData, edit } = await openLayout(form, choosing, {
    main: { jiesongaddress: station, jstype: trips.toStation },
    endpoints: { getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) => ({ [pid]: [{ id: pid, objname: '接' }] }) },
  })
  expect(page.sheet.item('traintime').label).toBe('出发时间')
  await edit({ jiesongaddress: hotel })
  expect([page.sheet.item('jstype').list, formData.jstype]).toEqual([[{ id: hotel, objname: '接' }], trips.toStation])
  await edit({ jiesongaddress: '' })
  expect(page.sheet.item('traintime').label).toBe('动车时间')
})

it.each([
  ['no place is chosen', ''],
  ['the trips under the place are not told', station],
])('offers no places as trips when %s', async (_, jiesongaddress) => {
  const tree = [
    { id: station, objname: '动车站' },
    { id: trips.toStation, objname: '送站', pid: station },
  ]
  for (const layout of [completing, choosing]) {
    const { page } = await openLayout(form, layout, {
      main: { jiesongaddress },
      endpoints: {
        getBusinessSelectCodeInfo: () => ({ [tripList]: tree }),
        getUnderSelectCodeInfoByPidList: () => Promise.reject(silence),
      },
    })
    expect(page.sheet.item('jstype').list).toEqual([])
  }
})

it('takes the number of the driver chosen last, however late the answers come', async () => {
  let answerFirst = () => {}
  const first = new Promise(resolve => (answerFirst = () => resolve([{ tel2: '111' }])))
  const { formData, edit } = await openLayout(form, dispatching, {
    lookups: { person: id => (id === 'first' ? first : [{ tel2: '222' }]) },
  })
  const slow = edit({ driver: 'first' })
  await new Promise(resolve => setTimeout(resolve))
  await edit({ driver: 'second' })
  answerFirst()
  await slow
  expect(formData.tel).toBe('222')
})

it.each([
  ['another number', '111', () => [{ tel2: '222' }], '111'],
  ['a number that was missing', '', () => [{ tel2: '222' }], '222'],
  ['no answer', '111', () => Promise.reject(silence), '111'],
])('opens with a driver: %s', async (_, stored, person, tel) => {
  const { formData, submit } = await openLayout(form, dispatching, { main: { driver: 'driver', tel: stored }, lookups: { person } })
  expect([formData.tel, await submit()]).toEqual([tel, true])
})
