import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { departments } from '.'

const groups = (shown: string[]) => [...new Set(shown.filter(key => !key.startsWith('techdept')).map(key => key.slice(0, 2)))].join()

it.each([
  ['8a8ad0944c305396014c5e44311b7ef2', ''],
  ['8a8ad0944cea4739014cea5880b102ac', 'yf'],
  ['8a8ad0944c305396014c5e44cd8a7f05', 'sx'],
  ['8a8ad0944ce48a6c014cea22c717111b', 'yx'],
  ['8a8ad0944ce48a6c014cea16e1020f20', 'jy'],
  ['8a8ad0944cea4739014cea57976a0288', 'zg'],
])('shows at %s exactly the chosen department, and without one "%s"', async (layoutid, own) => {
  const options = Object.entries(departments).map(([objname, id]) => ({ id, objname }))
  const optionsBeside = ([known]: string[]) => options.map(option => ({ known, ...option }))
  const { page, shown, edit } = await openLayout(form, layoutid, { lookups: { optionsBeside } })
  expect(page.sheet.item('techdept').list).toEqual(options)
  expect(groups(shown())).toBe(own)
  for (const [group, techdept] of [...Object.entries(departments), ['', 'unknown'], [own, '']]) {
    await edit({ techdept })
    expect(groups(shown())).toBe(group)
  }
})

it.each([
  [departments.jy, 'jy'],
  ['unknown', ''],
  ['', 'yf,sx,yx,jy,zg'],
])('lets a reader of an application routed to "%s" see "%s"', async (techdept, seen) => {
  const { shown } = await openLayout(form, '8a8ad0944c305396014c5e45b6547f3e', { main: { techdept } })
  expect(groups(shown())).toBe(seen)
})
