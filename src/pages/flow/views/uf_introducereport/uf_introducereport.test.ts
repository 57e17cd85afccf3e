import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import { division } from '../shared/customerAccounts.server'
import * as statements from './lookups.server'

const backend = makeBackend(form)
afterAll(() => backend.close())
const stored = Object.fromEntries(
  Object.entries(statements).map(([name, statement]) => [
    name,
    (first: string, second: string) => {
      const { text, values } = statement(first, second)
      return backend.db.all(text, ...(values as string[]))
    },
  ]),
)

const filling = '8a8ad094528c6a5e015307d87d791c3b'
const main = {
  takedapt: division,
  customercode: 'gone',
  projectname: 'gone',
  contractquantity: '1',
  linkman: '旧',
  condeno: '旧',
  xmchl: '1',
}

it.each([
  ['a contract that ends today', filling, { customercode: 'introduced-suzhou' }, { contractquantity: '1200000', linkman: '顾建华' }],
  ['one that ended yesterday', filling, { customercode: 'introduced-jinan' }, { contractquantity: '', linkman: '孙立军' }],
  ['no department', filling, { customercode: 'introduced-suzhou', takedapt: '' }, { contractquantity: '' }],
  ['no dealer', filling, { customercode: '' }, { contractquantity: '', linkman: '' }],
  [
    'the contract alone',
    '8a8ad0945334e792015397e58f0c6549',
    { customercode: 'introduced-suzhou' },
    { contractquantity: '1200000', linkman: '旧' },
  ],
  ['a project with orders', filling, { projectname: 'introduced-lakeside' }, { condeno: 'XM202400216', xmchl: '128650.5' }],
  ['one without', filling, { projectname: 'introduced-school' }, { condeno: 'XM202400233', xmchl: '' }],
])('fills in what belongs to a choice: %s', async (_, layout, choice, expected) => {
  const { formData, edit } = await openLayout(form, layout, { main, lookups: stored })
  expect(formData).toMatchObject(main)
  await edit(choice)
  expect(formData).toMatchObject(expected)
})

it('leaves what the applicant has told himself, also after a return', async () => {
  const typed = { customercode: '', projectname: '', linkman: '周师傅', linkphone: '13800000000', projaddress: '新村 3 号' }
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ logtypename: '退回' }] }) }
  const { page, formData } = await openLayout(form, filling, { main: typed, lookups: stored, endpoints })
  expect([page.arrived!.isReturned, formData]).toMatchObject([true, typed])
})

it('empties only what a new choice outdates when the server refuses to tell, and goes on', async () => {
  const lookups = Object.fromEntries(Object.keys(statements).map(name => [name, () => Promise.reject(new Error('refused'))]))
  const { formData, edit, submit } = await openLayout(form, filling, { main, lookups })
  expect(formData).toMatchObject(main)
  const choice = { customercode: 'other', projectname: 'other' }
  await edit(choice)
  expect(await submit()).toBe(true)
  expect(formData).toMatchObject({ ...main, ...choice, contractquantity: '', linkman: '', condeno: '', xmchl: '' })
})
