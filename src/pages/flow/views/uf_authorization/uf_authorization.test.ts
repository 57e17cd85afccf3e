import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'
import { forAuthorised, forPayer, whileSigning } from './notices'

const [signing, signingWithoutId] = ['8a8ad0205af03e28015af37c8c8b3d80', '8a8ad0205a4fc31d015a8892792f0c1d']
const [ofPayer, ofAuthorised] = ['8a8ad0205a4fc31d015a87e3695d2466', '8a8acee27b9657ea017b9ac483d46977']
const main = { flowno: 'F1', payer: '顾建国', usertype: '8a8ad0c360b022340160d9918acd4447' }
const done = { isfinish: 1, signid: 's1' }
const half = { isfinish: 0, signid: 's1', signrtncode: '100000', persigncode: '100001' }
const refused = () => Promise.reject(new Error('refused'))

it.each([
  [signing, { signature: () => [done] }, `${whileSigning.opening}完成.`, 's1'],
  [signingWithoutId, { signature: () => [done] }, `${whileSigning.opening}完成.`, ''],
  [signing, { anySignature: () => [done] }, `${whileSigning.opening}未签章完成.客户方:待签署,实际付款人:待签署`, ''],
  [ofPayer, { anySignature: () => [done] }, `${forPayer.opening}完成.`, 's1'],
  [ofAuthorised, { anySignature: () => [half, done] }, `${forAuthorised.opening}未签章完成.客户方:签署完成,被授权人:未签署`, ''],
  [ofAuthorised, { anySignature: refused }, `${forAuthorised.opening}未签章完成.客户方:待签署,被授权人:待签署`, ''],
])('tells how far the signing has come: %#', async (layout, lookups, rtninfo, pdffile) => {
  expect((await openLayout(form, layout, { main, lookups })).formData).toMatchObject({ rtninfo, pdffile })
})

const unfinished = (customer: string, payer: string) => [`签章未完成,请确认后再提交!客户方:${customer},实际付款人:${payer}`]
it.each([
  ['signed meanwhile', [half], () => [done], true, []],
  ['signed by one side', [half], () => [half], false, unfinished('签署完成', '未签署')],
  ['an unknown state', [], () => [{ isfinish: null }], false, unfinished('未签署', '未签署')],
  ['withdrawn meanwhile', [done], () => [], false, unfinished('待签署', '待签署')],
  ['a failed look-up', [done], refused, false, []],
])('passes only what is signed at submission, and saves no notice: %s', async (_, atFirst, atLast, passes, told) => {
  const lookups: Record<string, () => unknown> = { signature: () => atFirst }
  const { submit, said, saved } = await openLayout(form, signing, { main, lookups })
  lookups.signature = atLast
  expect([await submit(), said, saved]).toEqual([passes, told, []])
})

it('is not held up by a notice that never comes', async () => {
  const { submit } = await openLayout(form, ofPayer, { main, lookups: { anySignature: () => Promise.reject(silence) } })
  expect(await submit()).toBe(true)
})

it('wants the scanned letter of a company, and no signing', async () => {
  const { formData, submit, edit } = await openLayout(form, signingWithoutId, { main: { ...main, usertype: 'company' } })
  expect([formData.rtninfo, await submit()]).toEqual([whileSigning.company, false])
  await edit({ attch: 'scan' })
  expect(await submit()).toBe(true)
})

it('records the reviewer and the level of his superior', async () => {
  const { submit, saved } = await openLayout(form, '8a8ad0205a4fc31d015a938201d00ffc', { main, lookups: { higherLevelM2: () => 80 } })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', currentshr: 'me', higherlevel2: '80' }])
})
