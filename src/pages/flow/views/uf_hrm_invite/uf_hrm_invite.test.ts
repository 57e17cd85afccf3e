import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['1', true],
  ['若干', true],
  ['0.5', false],
  ['-2', false],
  ['', false],
])('passes a request on with %j vacancies: %s', async (notjob, passes) => {
  const { submit, said } = await openLayout(form, '8a8ad0a03975991a013975ad8fbc008c', { main: { notjob } })
  expect([await submit(), said]).toEqual([passes, passes ? [] : ['该岗位缺编,请先进行用人计划申请!']])
})
