import { expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import { creditStates } from '../shared/creditSales'
import { openSample } from '../standIn.server'
import form from '.'
import { contractedDealer, freeze, unfreeze } from './options'

const { valid, frozen, invalid } = creditStates
const noContract = '根据合同直销客户或者经销客户无合同的无法进行解冻！'
const noState = '当前冻结状态为空或者无效则不能提交冻结或者结冻请求'
const checking = '8a8acee271725e5e017173cac3481315'
const particulars = {
  dealername: '甲',
  lineofcredit: '900',
  creditline: '90',
  regiontype: '地级市',
  distrlevel: 'gold',
  distrlevel_name: '金牌',
}
const stored = { ...particulars, dealercode: 'first', dept: 'old', distrbigregion: 'east', blockstate: valid, isblock: freeze }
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

const dealer = (blockstate: string) => () => [{ dealername: '乙', lineofcredit: 500, dept: 'new', dept_name: '工程部', blockstate }]
const bigRegion = () => [{ distrbigregion: 'south', distrbigregion_name: '华南' }]
const emptied = { dealername: '', lineofcredit: '', dept: '', blockstate: '', distrbigregion: '' }

it.each([
  ['a valid dealer', { dealer: dealer(valid) }, { dept: 'new', blockstate_name: '有效', distrbigregion_name: '华南' }, []],
  ['a frozen one without a contract', { dealer: dealer(frozen) }, { blockstate: frozen, blockstate_name: '冻结' }, [noContract]],
  ['one without a city', {}, emptied, []],
  ['one without a record', { customerOf: () => '' }, emptied, ['取不到客户id']],
])('takes over %s when he is chosen, not on opening', async (_, lookups, values, messages) => {
  const { formData, edit, said } = await open({}, { bigRegion, ...lookups })
  expect(formData).toMatchObject(stored)
  await edit({ dealercode: 'second' })
  expect(formData).toMatchObject(values)
  expect(said).toEqual(messages)
})

it('submits no dealer with the state of the one before', async () => {
  const { formData, edit, submit, saved } = await open({}, { dealer: () => Promise.reject(new Error('refused')) })
  await edit({ dealercode: 'second' })
  expect([formData.dept, await submit(), saved]).toEqual(['old', false, []])
})

it('keeps nothing of the dealer before, and has it all again when he is chosen anew', async () => {
  const { formData, edit } = await open({}, { dealer: dealer(valid) })
  await edit({ dealercode: 'second' })
  expect(formData).toMatchObject({
    dealername: '乙',
    lineofcredit: '500',
    creditline: '',
    regiontype: '',
    distrlevel: '',
    distrbigregion: '',
  })
  await edit({ dealercode: 'first' })
  expect(formData).toMatchObject(particulars)
})

it('submits no request whose dealer was taken away', async () => {
  const { edit, submit, said } = await open({}, {})
  await edit({ dealercode: '' })
  expect([await submit(), said]).toEqual([false, [noState]])
})

it('reads the chosen dealer from the database', async () => {
  const backend = makeBackend(form)
  const { page } = await openSample(backend, { table: form.table, layoutid: checking }, (_, call) => call())
  const { formData } = page.sheet
  const { distrbigregion } = formData
  await page.change(data => (data.dealercode = 'finance-jiaxing-nanhu'))
  expect(formData).toMatchObject({ dealername: '嘉兴南湖装饰材料有限公司', lineofcredit: '400000', blockstate: valid, distrbigregion })
  backend.close()
})
