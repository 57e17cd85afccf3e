import { expect, it } from 'vitest'
import { breakdown, type Entry, summary } from './parts/summary'

const texts = ({ details }: Entry) => details.map(({ text }) => text)

it('gives each fund class its own figures, and links only the deposits of the day', () => {
  const entries = summary({ lastfund001: '1200', remark001: '2026', lastfund023: '5' }).flatMap(({ list }) =>
    list.flatMap(({ list }) => list),
  )
  expect(entries.slice(0, 2).map(texts)).toEqual([
    ['1,200.00', '', '', '', '2026', '', ''],
    ['5.00', '', '', '', '', '', ''],
  ])
  const links = entries.flatMap(({ key, details }) => details.filter(({ link }) => link).map(({ label, link }) => [key, label, link]))
  expect(links).toEqual([
    ['001', '今日收入', '收入'],
    ['001', '今日支出', '支出'],
  ])
})

const day = { xjhk: '100.1', sxhk: '', scbzj: '无', lxsr: '0.2', gysa: '7', monthcount001: '900', monthcount037: '30', count001: '1' }
it.each([
  ['收入', day, 17, ['100.30', '900.00']],
  ['支出', day, 20, ['7.00', '30.00']],
  ['支出', undefined, 20, ['0.00', '0.00']],
] as const)('adds up the kinds of one direction: %s %#', (direction, row, count, totals) => {
  const [kinds, sum] = breakdown(direction, row)
  expect([kinds!.list.length, texts(sum!.list[0]!)]).toEqual([count, totals])
})
