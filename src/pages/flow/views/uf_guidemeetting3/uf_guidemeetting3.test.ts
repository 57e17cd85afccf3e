import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { beyond, meetings, subjects } from '.'

const budgeting = '8a8ad0a03fa7a5dc013fae11299a0421'
const main = { area: 'east', applydate: '2024-05-17', applyprice: '1,000', applyedprice: '400' }
const refused = () => Promise.reject(new Error('refused'))

it.each([
  [meetings.training, subjects.training],
  ['', subjects.meeting],
])('asks for the month of the subject of meeting type "%s"', async (meettype, feekemu) => {
  const lookups = { monthBudget: (...asked: string[]) => [{ applyprice: asked.join() }] }
  const { formData } = await openLayout(form, budgeting, { main: { ...main, meettype }, lookups })
  expect(formData).toMatchObject({ feekemu, applyprice: `east,${feekemu},2024-05` })
})

it.each([
  ['all that is left', '0.2', { monthBudget: () => [{ applyprice: '0.3' }], appliedInMonth: () => [{ yishenqing: '0.1' }] }, false],
  ['the stored budget, of which nothing is used', '1000', { appliedInMonth: () => [{ yishenqing: null }] }, false],
  ['what the stored figures leave', '600', { monthBudget: refused, appliedInMonth: refused }, false],
  ['a cent more', '600.01', { monthBudget: refused, appliedInMonth: refused }, true],
])('flags and submits a fee of %s', async (_, allfee, lookups, over) => {
  const { submit, said, saved } = await openLayout(form, budgeting, { main: { ...main, allfee }, lookups })
  expect([await submit(), said]).toEqual([true, over ? ['已超出预算!'] : []])
  expect(saved[0]![0]!.columns).toContainEqual(expect.objectContaining({ ifbeyondapply: over ? beyond.yes : beyond.no }))
})

it.each(['monthBudget', 'appliedInMonth'])('calls no fee within or beyond a budget before %s gives a figure', async name => {
  const answers = { monthBudget: [{ applyprice: 20_000 }], appliedInMonth: [{ yishenqing: 5200 }] }
  let fails = true
  const answer = (asked: keyof typeof answers) => () => (fails && asked === name ? refused() : answers[asked])
  const lookups = { monthBudget: answer('monthBudget'), appliedInMonth: answer('appliedInMonth') }
  const unknown = { ...main, applyprice: '', applyedprice: '', allfee: 18_000 }
  const { formData, submit, saved } = await openLayout(form, budgeting, { main: unknown, lookups })
  expect([await submit(), saved]).toEqual([false, []])
  fails = false
  // He sees the figures first.
  expect([await submit(), await submit(), formData.ifbeyondapply]).toEqual([false, true, beyond.yes])
})

it.each([
  [meetings.plain, 0],
  [meetings.training, 5],
])('shows the sections of meeting type %s', async (meettype, count) => {
  const { shown } = await openLayout(form, '8a8ad0a03fa7a5dc013fae16d60e0446', { main: { meettype } })
  expect(shown().filter(key => /^(uf_|obj)/.test(key))).toHaveLength(count)
})
