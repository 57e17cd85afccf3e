import { afterEach, expect, it, vi } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

afterEach(() => vi.useRealTimers())

const score = (...scores: string[]) =>
  openLayout(form, '8a8ad0945118132b015128bedbae7f52', {
    main: { finalscore: '77' },
    tables: { uf_eguide_list: scores.map((evaluationscore, n) => ({ id: `task${n}`, task: '巡检', evaluationscore })) },
  })

it.each([
  [['5', '5', '5', '5', '5', '5'], '100', []],
  [['', '', '', '', '', '5'], '0', []],
  [['5', '0', ''], '33.33333333333333', []],
  [['5', '2', '', '', ''], '28', []],
  [['4.8'], '80', []],
  [['6', '5'], '50', ['分数必须小于等于5!']],
  [['-1'], '77', []],
  [['好'], '77', []],
  [[], '77', []],
])('scores the tasks %j with %s', async (scores, finalscore, warnings) => {
  const { formData, said } = await score(...scores)
  expect([formData.finalscore, [...new Set(said)]]).toEqual([finalscore, warnings])
})

it('puts the points of a chosen evaluation over a typed score, until it is taken back', async () => {
  const { formData, edit } = await score('5')
  const [task] = formData.uf_eguide_list
  await edit({ evaluation: '8a8acea864e947420164f072caa61909' }, task)
  expect([task.evaluationscore, formData.finalscore]).toEqual(['2', '40'])
  await edit({ evaluation: '' }, task)
  expect([task.evaluationscore, formData.finalscore]).toEqual(['', '0'])
})

it.each([
  ['2024-07-02', '2024-07-01T23:59:59', false],
  ['2024-07-02', '2024-07-02T00:00:00', true],
  ['2024-07-02 10:00', '2024-07-01T08:00:00', true],
  ['', '2024-07-01T08:00:00', true],
])('is allowed from %j and submitted at %s: %s', async (asbmtime, now, passes) => {
  vi.setSystemTime(new Date(now))
  const { submit, said } = await openLayout(form, '8a8ad0945118132b015128af6aec7e77', { main: { asbmtime } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['请按照任务单时间节点，完成后提交!']])
})
