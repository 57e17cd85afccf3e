import { describe, expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const refused = () => Promise.reject(new Error('refused'))
const materialcode = '300'

describe('the checks', () => {
  const [opinionOnly, costing, bill] = [
    '8a8ad0f86503d72201650977930f03a4',
    '8a8ad0f86503d722016509ad57f6374e',
    '8a8ad0f86503d722016509c456b95027',
  ]
  const sound = { id: 'line', factory: '1100', comno: '100', related: '相关' }
  const uncosted = { ...sound, id: 'other', related: '' }

  it.each([
    [opinionOnly, {}, 50, sound, []],
    [opinionOnly, {}, 49, sound, ['您好，签字意见少于50字，请继续填写！']],
    [opinionOnly, { issmallchange: '8a8ad0205ad5f647015ae97bd04f1613' }, 0, uncosted, []],
    [costing, { sfgl: '8a8ad0f8644639a50164494773105c79' }, 0, sound, []],
    [costing, {}, 0, uncosted, ['成本核算相关不能为空']],
    [
      bill,
      {},
      0,
      { ...uncosted, factory: '1200', comno: materialcode },
      ['工厂[1200]的组件编号[300]与主件编号重复,工厂[1200]的组件编号与物料编码重复！'],
    ],
  ])('%s with %j, an opinion of %i characters and %j', async (layout, main, length, line, refusals) => {
    const tables = { uf_bom2: [{ ...sound, id: 'first' }, line] }
    const { submit, said, saved } = await openLayout(form, layout, { main: { materialcode, ...main }, tables })
    expect([await submit('字'.repeat(length)), said, saved]).toEqual([!refusals.length, refusals, []])
  })

  it('lets whoever is refused for an incomplete costing complete it', async () => {
    const { submit, edit, formData, saved } = await openLayout(form, costing, {
      main: { materialcode, sfgl: '8a8ad0f8644639a50164494773105c79' },
      tables: {
        uf_bom2: [
          { ...uncosted, no: '20' },
          { ...sound, no: '3' },
          { ...sound, id: 'south', factory: '1200', no: '1' },
        ],
      },
    })
    expect([formData.uf_bom2.map(({ id }: { id: string }) => id), await submit()]).toEqual([['line', 'other', 'south'], false])
    await edit({ related: 'full' }, formData.uf_bom2[1])
    expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, [{ id: 'other', related: 'full' }]])
  })

  it.each([
    ['99.99', true],
    ['99.98', false],
    ['0', false],
    ['', true],
  ])('a base quantity of "%s" passes: %s', async (basicamount, passes) => {
    const { submit } = await openLayout(form, bill, {
      main: { materialcode },
      tables: { uf_factorybom: [{ id: 'head', factory: '1100', basicamount }] },
    })
    expect(await submit()).toBe(passes)
  })
})

it.each([
  ['coatings', '华东工厂、1900'],
  ['', ''],
])('names the factories for the industry "%s"', async (industry, names) => {
  const factories = () => [{ factoryid: '1100', objname: '华东工厂' }, { factoryid: '1900' }]
  const { formData } = await openLayout(form, '8a8ad0f86503d722016509e43d2c3e95', { main: { industry }, lookups: { factories } })
  expect(formData.factoryNames).toBe(names)
})

describe('the transfer to SAP', () => {
  const layout = '8a8ad0b9690b7e48016925150ac61918'
  const results =
    (issuccess: string, issuccess1 = 'S') =>
    () => [{ issuccess, issuccess1 }]
  const [arrived, updated] = ['同步成功，不可退回，请提交流程，谢谢', '同步成功，不可退回，请提交流程']

  it.each([
    ['all arrived', { relateflow: 'flow', materialcode1: '301' }, { headers: results('S'), lineResults: results('S') }, true],
    ['transfers that are not due', {}, { headers: results('E', '') }, true],
    ['the first is due', { relateflow: 'flow' }, { headers: results('E') }, false],
    ['the second is due', { materialcode1: '301' }, { headers: results('S', '') }, false],
    ['a line failed', {}, { lineResults: results('E') }, false],
    ['headers unknown', {}, { headers: refused }, false],
    ['lines unknown', {}, { lineResults: refused }, false],
  ])('decides on the submission: %s', async (_, main, lookups, passes) => {
    const { submit } = await openLayout(form, layout, { main: { materialcode, ...main }, lookups })
    expect(await submit()).toBe(passes)
  })

  it.each([
    ['success', { headers: results('S', '') }, () => '', [arrived, updated], '02'],
    ['a failed header', { headers: results('E') }, () => '失败', [], '02'],
    ['unknown results', { lineResults: refused }, refused, [], '02'],
    ['a service that is silent', {}, () => Promise.reject(silence), [arrived], '01'],
  ])('the button with %s', async (_, answers, InvokingOaInterface, toasts, sversion) => {
    const lines = () => [
      { id: 'other', issuccess: 'E', sversion: '07' },
      { id: 'line', issuccess: 'S', sversion: '02' },
    ]
    const { page, said, calls, formData } = await openLayout(form, layout, {
      tables: { uf_sformula: [{ id: 'line', sversion: '01' }] },
      lookups: { lines, ...answers },
      endpoints: { InvokingOaInterface },
    })
    await page.press('chooseQuestion')
    expect(said).toEqual(toasts)
    expect(calls).toContainEqual([
      'InvokingOaInterface',
      { arg2: 'SAPTestFormulaService', arg3: 'updateEditionTxt', arg4: '1', arg5: 'request' },
    ])
    expect(formData.uf_sformula).toMatchObject([{ sversion }])
  })

  it('shows every component of which anything is given', async () => {
    const backend = makeBackend(form)
    onTestFinished(backend.close)
    const { requestid } = backend.sample('uf_productformula2', layout)
    backend.db.run('delete from uf_bom2 where requestid = ?', requestid)
    const given = [{ factory: '1100' }, { comno: '100' }, { comdescribe: '乳液' }, { comamount: 5 }, {}]
    backend.db.insert(
      'uf_bom2',
      given.map((part, n) => ({ id: `part${n}`, requestid, ...part })),
    )
    const { page } = await openSample(backend, { table: 'uf_productformula2', layoutid: layout }, (_, call) => call())
    expect(page.sheet.rows('uf_bom2_data').length).toBe(4)
  })

  it('saves the refreshed results, also those that the server has emptied, and never the components', async () => {
    const { page, submit, saved } = await openLayout(form, layout, {
      tables: {
        uf_factorybom: [{ id: 'head', factoryid: '1100', issuccess: 'S', version: '01' }],
        uf_sformula: [{ id: 'line', issuccess: 'S', sversion: '02' }],
        uf_bom2: [{ id: 'part', comno: '100' }],
      },
      lookups: {
        headers: () => [{ id: 'head', issuccess: 'E', version1: '03' }],
        lines: () => [{ id: 'line', issuccess: 'E' }],
        components: () => [{ id: 'part', comno: '100' }],
      },
    })
    await page.press('chooseQuestion')
    await submit()
    expect(saved.flat().map(valuesOf)).toEqual([
      { id: 'head', issuccess: 'E', version: '', version1: '03' },
      { id: 'line', issuccess: 'E', sversion: '' },
    ])
  })
})
