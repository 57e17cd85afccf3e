import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { finishedProduct, maintained, notMaintained, notPaint, taxClasses } from './fields'

const [classifying, checking, maintaining] = [
  '3e28992295d344dfb76a99df09ef9772',
  '8a8acee27a9f784c017aa278c98b2521',
  '597724677aa947f6aae68ffa273cb8ef',
]
const material = { bomtype: 'semi', storeid: 'A#1#2', prodstyle: '18L', colorid: '' }
const refused = () => Promise.reject(new Error('refused'))
const unanswered = () => Promise.reject(silence)
const [a, b, , d] = taxClasses.map(({ id }) => id)
const optionDescription = (id: string) => `about ${id}`

it.each([
  [1, ['物料信息库中有重复数据,请退回流程'], ''],
  ['2', ['申请单中有重复数据，请退回流程'], ''],
  [3, [], '1'],
  ['3', [], '1'],
  [4, [], '0'],
  [null, [], '0'],
])('the duplicate check answers %j', async (result, refusals, haszbcp) => {
  for (const layout of [classifying, checking]) {
    const { submit, said, formData, calls } = await openLayout(form, layout, {
      main: material,
      endpoints: { InvokingOaInterface: () => result },
    })
    expect([await submit(), said]).toEqual([!refusals.length, refusals])
    expect(formData).toMatchObject({ storeid: 'A＃1＃2', haszbcp })
    const body = { arg2: 'SAPSyncService', arg3: 'checkRepeat', arg4: '5', arg5: 'semi;;A＃1＃2;;18L;;;;request' }
    expect(calls).toContainEqual(['InvokingOaInterface', body])
  }
})

it.each([
  ['is refused', {}, refused],
  ['gets no reply', {}, unanswered],
  ['would get a value with its separator', { prodstyle: '18L;;5L' }, () => 0],
  ['would get half a separator too many', { prodstyle: '18L;' }, () => 0],
])('nothing is saved when the duplicate check %s', async (_, stored, InvokingOaInterface) => {
  const { submit, saved } = await openLayout(form, checking, { main: { ...material, ...stored }, endpoints: { InvokingOaInterface } })
  expect([await submit(), saved]).toEqual([false, []])
})

it.each([
  [finishedProduct, ['cpsyb!', 'cpjl!', 'cpzj!', 'cpdc', 'cpjz', 'cpgxtz']],
  ['semi', []],
])('shows the product fields by the type of BOM: %s', async (bomtype, fields) => {
  const { shown } = await openLayout(form, classifying, { main: { ...material, bomtype } })
  expect(shown().filter(key => key.startsWith('cp'))).toEqual(fields)
})

it('fixes the tax class of a paint, and offers what is no paint none of the four', async () => {
  const lookups = { optionDescription, optionsBeside: (ids: string[]) => ids.map(id => ({ known: id, id, objname: id })) }
  const { edit, formData, shown, said, page } = await openLayout(form, classifying, { main: material, lookups })
  expect(['voc', 'istax'].map(key => page.sheet.item(key).list?.[0]?.id)).toEqual([notPaint, a])
  const tax = () => [formData.istax, formData.istaxtext, shown().includes('istax?')]
  await edit({ voc: taxClasses[1]!.voc })
  expect([...tax(), formData.istax_name]).toEqual([b, `about ${b}`, false, 'B'])
  await edit({ voc: notPaint })
  expect([...tax(), said]).toEqual(['', '', true, []])
  await edit({ istax: d })
  expect([...tax(), said]).toEqual(['', '', true, ['非涂料，消费税不可选择ABCD，请重新选择']])
  await edit({ istax: 'free' })
  expect(tax()).toEqual(['free', 'about free', true])
})

it('keeps a stored tax class on opening, and its description only as long as the class', async () => {
  const main = { ...material, voc: notPaint, istax: 'free', istaxtext: '不征税' }
  const { edit, formData } = await openLayout(form, classifying, { main, lookups: { optionDescription: refused } })
  expect(formData).toMatchObject(main)
  await edit({ voc: taxClasses[0]!.voc })
  expect(formData).toMatchObject({ istax: a, istaxtext: '' })
})

it.each([
  ['AB12（工程）(旧)', (code: string) => [{ bomid: code }, { bomid: 'second' }], 'AB12', []],
  ['AB12(旧)（工程）', (code: string) => [{ bomid: code }], 'AB12', []],
  ['unknown', () => [], 'stored', ['根据存货代码+产品规格+调色号,未找到此物料']],
  ['refused', refused, 'stored', []],
  ['unanswered', unanswered, 'stored', []],
])('finds the code of %s and marks the material as maintained', async (storeid, materialCode, bomid, toasts) => {
  const main = { storeid, bomid: 'stored', formulaifmaintain: maintained }
  const { submit, formData, said } = await openLayout(form, maintaining, { main, lookups: { materialCode } })
  expect([await submit(), said]).toEqual([true, toasts])
  expect(formData).toMatchObject({
    bomid,
    materielifmaintain: maintained,
    formulaifmaintain: notMaintained,
    routeifmaintain: notMaintained,
  })
  expect(formData.matsubmittime).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/)
})

it.each([
  [notMaintained, ['产品估算未维护,请先维护!']],
  [maintained, []],
  ['', []],
])('waits for the estimate: "%s"', async (estimateifmaintain, refusals) => {
  const { submit, said } = await openLayout(form, 'a238b3071d12457ba7e73e480886deaf', { main: { ...material, estimateifmaintain } })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
