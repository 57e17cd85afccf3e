import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const accounts: Record<string, string> = { resin: 'a,b', titanium: 'c', pigment: 'nameless,c' }
const names: Record<string, string> = { a: '甲', b: '乙', c: '丙' }
const main = { gysmc: 'titanium', userid: 'c', userid_name: '丙' }
const open = (lookups = {}) =>
  openLayout(form, 'supplier-accounts', { main, lookups: { accountsOf: id => accounts[id], personName: id => names[id], ...lookups } })
function refused(): never {
  throw new Error('refused')
}

it.each([
  ['titanium,resin', 'c,a,b', '丙,甲,乙'],
  ['titanium,none,titanium', 'c,c', '丙,丙'],
  ['pigment', 'nameless,c', ',丙'],
  ['none', '', ''],
  ['', '', ''],
])('fills in the accounts of "%s"', async (gysmc, userid, userid_name) => {
  const { edit, formData } = await open()
  await edit({ gysmc })
  expect(formData).toMatchObject({ userid, userid_name })
})

it.each([{}, { accountsOf: refused }, { personName: refused }])('leaves the stored accounts of the stored suppliers: %o', async lookups => {
  const { formData, submit, saved } = await open(lookups)
  expect(formData).toMatchObject(main)
  expect([await submit(), saved]).toEqual([true, []])
})

it("does not save new suppliers with the old ones' accounts", async () => {
  const { edit, submit, saved } = await open({ accountsOf: refused })
  await edit({ gysmc: 'resin' })
  expect([await submit(), saved]).toEqual([false, []])
})
