import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const writing = '8a8ad0de683181f2016897bc36ba2a57'

it.each([
  ['', 'me'],
  ['colleague', 'colleague'],
])('saves the department and the hidden unit of the author, stored as "%s"', async (reqman, author) => {
  const lookups = {
    departmentOf: (person: string) => [{ id: `department of ${person}`, objname: '采购部' }],
    companyUnitOf: (person: string) => [{ id: `unit of ${person}`, objname: '总部' }],
  }
  const { submit, saved } = await openLayout(form, writing, { main: { title: '留言', toman: 'a,b', reqman }, lookups })
  expect(await submit()).toBe(true)
  expect(valuesOf(saved[0]![0]!)).toMatchObject({ reqdept: `department of ${author}`, orgid: `unit of ${author}` })
})

it('chooses customers among customers, not among people', async () => {
  const { page } = await openLayout(form, writing)
  expect(page.sheet.item('customerid')).toMatchObject({ type: 'multBrowser', disabled: false })
})
