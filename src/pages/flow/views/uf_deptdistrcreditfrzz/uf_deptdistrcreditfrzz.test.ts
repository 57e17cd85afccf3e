import { expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence } from '@/flow/testing'
import { creditStates } from '../shared/creditSales'
import { bigRegion as east } from '../shared/creditSales.server'
import { division } from '../shared/customerAccounts.server'
import { openSample } from '../standIn.server'
import form from '.'
import { contractedDealer, freeze, unfreeze } from './options'

const { valid, frozen, invalid } = creditStates
const noContract = '根据合同直销客户或者经销客户无合同的无法进行解冻！'
const noState = '当前冻结状态为空或者无效则不能提交冻结或者结冻请求'
const checking = '8a8acee271725e5e017173cac3481315'
const stored = { dealercode: 'first', dept: 'old', distrbigregion: 'east', blockstate: valid, isblock: freeze }
const open = (main: object, lookups: object) =>
  openLayout(form, checking, { main: { ...stored, ...main }, lookups: { customerOf: () => 'c', ...lookups } })

it.each([
  [valid, freeze, {}, []],
  [frozen, unfreeze, { contractType: () => contractedDealer }, []],
  [frozen, unfreeze, { contractType: () => 'direct' }, [noContract]],
  [frozen, unfreeze, { customerOf: () => '' }, ['取不到客户id']],
  ['', freeze, {}, [noState]],
  [invalid, unfreeze, {}, [noState]],
  [valid, unfreeze, {}, ['用户未被冻结，无需结冻']],
  [frozen, freeze, {}, ['用户已被冻结，无需再次冻结']],
  [valid, '', {}, ['用户状态无效！']],
])('allows only what changes the state: %#', async (blockstate, isblock, lookups, refusals) => {
  const { submit, said } = await open({ blockstate, isblock }, lookups)
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

const dealer = (blockstate: string) => () => [{ dept: 'new', dept_name: '工程部', blockstate }]
const bigRegion = () => [{ distrbigregion: 'south', distrbigregion_name: '华南' }]
const bare = { dept: '', blockstate: '', distrbigregion: '' }

it.each([
  ['all is stored', {}, dealer(frozen), stored, []],
  ['nothing is', bare, dealer(valid), { dept: 'new', blockstate_name: '有效', distrbigregion_name: '华南' }, []],
  ['frozen without a contract', { blockstate: '' }, dealer(frozen), { ...stored, blockstate: frozen }, [noContract]],
  ['no reply', bare, () => Promise.reject(silence), bare, []],
])('leaves the dealer closed, and fills what the request lacks of him: %s', async (_, main, dealer, values, messages) => {
  const { formData, shown, said } = await open(main, { dealer, bigRegion })
  expect(formData).toMatchObject(values)
  expect([shown().filter(key => key.endsWith('?')), said]).toEqual([['isblock?'], messages])
})

it('a region that cannot be told leaves the state, by which a first round is decided', async () => {
  const { submit, formData } = await open({ blockstate: '' }, { dealer: dealer(valid), bigRegion: () => Promise.reject(silence) })
  expect([await submit(), formData]).toMatchObject([true, stored])
})

it('looks the dealer of a returned request up anew, and judges nobody by the state of another', async () => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const reopen = (dealer: () => unknown) =>
    openLayout(form, checking, { main: stored, lookups: { customerOf: () => 'c', dealer, bigRegion }, endpoints })
  const found = await reopen(dealer(frozen))
  expect(found.formData).toMatchObject({ dept: 'new', distrbigregion: 'south', blockstate: frozen })
  expect([await found.submit(), found.said.at(-1)]).toEqual([false, '用户已被冻结，无需再次冻结'])
  const silent = await reopen(() => Promise.reject(silence))
  expect([await silent.submit(), silent.formData]).toMatchObject([false, stored])
})

it('reads the dealer from the database', async () => {
  const backend = makeBackend(form)
  backend.db.run("update uf_deptdistrcreditfrzz set dealercode = 'finance-jiaxing-nanhu', dept = '', blockstate = '', distrbigregion = ''")
  const { page } = await openSample(backend, { table: form.table, layoutid: checking }, (_, call) => call())
  expect(page.sheet.formData).toMatchObject({ dept: division, blockstate: valid, distrbigregion: east })
  backend.close()
})
