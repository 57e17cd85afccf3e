import { describe, expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'
import { batchQuantities, demandTypes, productPackaging, states } from './options'

const assigning = '8a8ad0de6589676d016589723b920572'
const designing = '8a8ad0944602b91b014608023e0923f4'
const sort = (end: string) => `8a8ad0de6941b3b3016977${end}`
const [usual, quick, urgent] = demandTypes
const [small, medium, , largest] = batchQuantities
const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }

describe('the tables', () => {
  const producttype = '8a8ad09445f5b7720145f89c83793c89,8a8ad09445f5b7720145f89c83793c8f'
  const numbers = (keys: string[]) => keys.filter(key => key.startsWith('uf_desreq')).map(key => Number(key.slice(-2)))

  it.each([
    [productPackaging, sort('abc79e606f'), [1, 7]],
    [productPackaging, '', []],
    ['other', sort('acfee6607a'), [9, 12]],
    ['other', sort('adb26b6080'), [16]],
  ])('follow the sorts %s and %s', async (programsort, programsort2, tables) => {
    const { shown } = await openLayout(form, designing, { main: { programsort, programsort2, producttype } })
    expect([numbers(shown()), shown().includes('producttype')]).toEqual([tables, tables.includes(1)])
  })

  it('show their columns where four product lines are there from the start', async () => {
    const main = { programsort: 'other', programsort2: sort('adb26b6080') }
    const { shown } = await openLayout(form, '8a8ad0944602b91b01460802a52f24e0', { main })
    expect(numbers(shown())).toEqual([1, 2, 3, 7, 16])
    expect(shown('uf_desreq_sub16')).toEqual(['pid15', 'manualname15', 'size15', 'imagedate15', 'remark15'])
  })

  it('keep the product lines and what was filled unasked when the sort changes, and all go with it', async () => {
    const main = { programsort: productPackaging, programsort2: sort('acfee6607a'), producttype }
    const { shown, edit } = await openLayout(form, assigning, { main, tables: { uf_desreq_sub19: [{ id: 'row', product: '底漆' }] } })
    await edit({ programsort2: sort('aea4646087') })
    expect(numbers(shown())).toEqual([1, 7, 10, 19])
    await edit({ programsort2: '' })
    expect(numbers(shown())).toEqual([])
  })
})

describe('the cycles', () => {
  const stored = { programsort2: 'other', descycle: '99', demandcycle: '7' }

  it.each([
    [sort('abc79e6071'), usual, medium, '30', false],
    [sort('acfee6607b'), quick, largest, '25', false],
    [sort('aea4646087'), urgent, small, '1', true],
    [sort('ac42b66076'), usual, largest, '/', false],
    [sort('acfee56079'), usual, 'other', '/', false],
    [sort('adb26b6081'), usual, 'other', '99', false],
    [sort('adb26b6081'), 'other', small, '99', true],
    [sort('aed95c6089'), usual, small, '/', true],
    [sort('acfee6607a'), usual, small, '99', true],
    ['', usual, small, '', false],
  ])('follow the choice of %s for %s and %s', async (programsort2, demandtype, batchquantity, descycle, asked) => {
    const { formData, shown, edit } = await openLayout(form, assigning, { main: { ...stored, demandtype, batchquantity } })
    await edit({ programsort2 })
    const demandcycle = asked ? stored.demandcycle : ''
    expect([formData.descycle, formData.demandcycle, shown().includes('demandcycle')]).toEqual([descycle, demandcycle, asked])
  })

  it('give the requester his own back when the sort asks for it again', async () => {
    const { formData, edit } = await openLayout(form, assigning, { main: { ...stored, demandtype: usual, batchquantity: small } })
    await edit({ programsort2: sort('abc79e6071') })
    await edit({ programsort2: sort('aed95c6089') })
    expect(formData.demandcycle).toBe(stored.demandcycle)
  })

  it.each([
    [sort('aea4646087'), '3', ''],
    [sort('acfee6607a'), '', '7'],
  ])('are those of the corrected sort %s after a return, and the final one is open', async (programsort2, descycle, demandcycle) => {
    const main = { ...stored, programsort2, demandtype: usual, batchquantity: small, finalcycle: '99' }
    const { formData, shown } = await openLayout(form, assigning, { main, endpoints: returned })
    expect([formData, shown().includes('finalcycle?')]).toMatchObject([{ descycle, demandcycle, finalcycle: '99' }, true])
  })

  it.each([
    ['22', '22', '16'],
    ['', '16', undefined],
    ['16', '16', undefined],
  ])('leave a final one of "%s" after a return, and say beside it what the corrected request has', async (finalcycle, becomes, aside) => {
    const main = { programsort2: sort('abc79e606f'), demandtype: quick, batchquantity: small, descycle: '22', finalcycle }
    const { formData, page, edit } = await openLayout(form, assigning, { main, endpoints: returned })
    expect([formData.finalcycle, page.claims!.aside(formData, 'finalcycle')?.values.finalcycle]).toEqual([becomes, aside])
    await edit({ programsort2: sort('aea4646087') })
    expect(formData).toMatchObject({ descycle: '2', finalcycle: '2' })
    await edit({ finalcycle: '20' })
    await edit({ programsort2: sort('abc79e606f') })
    expect(formData).toMatchObject({ descycle: '16', finalcycle: '20' })
  })

  it.each([
    [{}, { descycle: '99', demandcycle: '7', finalcycle: '99' }],
    [{ programsort2: '' }, { descycle: '99', demandcycle: '7' }],
    [{ descycle: '' }, { descycle: '22', finalcycle: '' }],
  ])('are filled, never overwritten, by opening %j', async (values, held) => {
    const main = { ...stored, programsort2: sort('abc79e606f'), demandtype: usual, batchquantity: small, ...values }
    expect((await openLayout(form, assigning, { main })).formData).toMatchObject(held)
  })

  it.each([
    [assigning, {}, ['finalcycle?', 'designer?']],
    [assigning, { finalcycle: '5', designer: 'her' }, ['finalcycle', 'designer']],
    ['8a8ad0944602b91b01460801c1d42309', { finalcycle: '5', designer: 'her' }, ['finalcycle?', 'designer']],
  ])('and the designer are locked once given: %s %j', async (layout, values, keys) => {
    const { shown } = await openLayout(form, layout, { main: { ...stored, ...values } })
    expect(shown()).toEqual(expect.arrayContaining(keys))
  })
})

describe('the plan', () => {
  async function plan(values: object, failures: Record<string, Error> = {}, endpoints = {}) {
    const main = { ...values }
    const written: string[] = []
    const write = (name: string) => (date: string) => {
      if (failures[name]) throw failures[name]
      written.push(date)
      Object.assign(main, { [name.toLowerCase()]: date })
    }
    const lookups = { planDate: write('planDate'), remindDate: write('remindDate') }
    return { written, ...(await openLayout(form, designing, { main, lookups, endpoints })) }
  }
  const monday = { receivedate: '2024-01-01', finalcycle: '5' }

  it.each([
    ['2024-01-01', '5', ['2024-01-08', '2024-01-04']],
    ['2024-01-03', '7', ['2024-01-12', '2024-01-10']],
    ['2024-01-01', '10', ['2024-01-15', '2024-01-11']],
    ['2024-01-01', '12', ['2024-01-17', '2024-01-10']],
    ['2024-01-01', '20', ['2024-01-29', '2024-01-22']],
    ['2024-01-01', '21', ['2024-01-30', '2024-01-19']],
    ['2024-01-01', '4', ['2024-01-05']],
    ['2024-01-06', '1', ['2024-01-08']],
    ['2024-01-01', '/', []],
    ['2024-01-01', '', []],
    ['', '5', []],
  ])('counts working days from %s: %s', async (receivedate, finalcycle, dates) => {
    const { written, formData } = await plan({ receivedate, finalcycle })
    expect([written, formData.plandate, formData.reminddate]).toEqual([dates, dates[0] ?? '', ''])
  })

  it('is not made by somebody who only reads the request', async () => {
    const { calls, formData } = await openLayout(form, designing, { main: monday, endpoints: { getApprovalTodoList: () => [] } })
    expect([calls.filter(([endpoint]) => endpoint.startsWith('update')), formData.plandate]).toEqual([[], ''])
  })

  it('is made once', async () => {
    expect((await plan({ ...monday, plandate: '2024-02-01' })).written).toEqual([])
  })

  it.each([
    ['5', '2024-01-08', '2024-01-04', []],
    ['5', '2024-01-08', '2024-01-02', ['2024-01-08', '2024-01-04']],
    ['3', '2024-01-08', '2024-01-04', ['2024-01-04', '']],
    ['/', '2024-01-08', '2024-01-04', ['', '']],
    ['/', '', '', []],
  ])('is made anew after a return, for a cycle of %s days after %s and %s', async (finalcycle, plandate, reminddate, dates) => {
    const { written, said, submit } = await plan({ ...monday, finalcycle, plandate, reminddate }, {}, returned)
    expect([await submit(), written, said]).toEqual([true, dates, []])
  })

  it.each([new Error('refused'), silence])('stays empty when it could not be stored: %s', async planDate => {
    const { written, formData, submit } = await plan(monday, { planDate })
    expect([await submit(), written, formData.plandate]).toEqual([false, [], ''])
  })

  it.each([
    ['planDate', 'dropAfter'],
    ['remindDate', 'dropBefore'],
    ['remindDate', 'refuse'],
  ] as const)('has its reminder in the end, although %s meets with %s and a colleague changes the request', async (name, trouble) => {
    const backend = makeBackend(form)
    onTestFinished(backend.close)
    const { db } = backend
    db.run("update uf_packdesignreq set plandate = '', reminddate = '', receivedate = '2024-01-01', finalcycle = 5")
    backend.trouble = (_, body) => (JSON.stringify(body).includes(name) ? trouble : undefined)
    const { page } = await openSample(backend, { table: form.table, layoutid: designing }, (_, call) => call())
    backend.trouble = undefined
    db.run("update uf_packdesignreq set descycle = '9'")
    expect([await page.submission.submit('同意'), await page.submission.submit('同意')]).toEqual([false, true])
    const stored = db.get('select plandate, reminddate from uf_packdesignreq where requestid = ?', page.requestid)
    expect(stored).toEqual({ plandate: '2024-01-08', reminddate: '2024-01-04' })
  })
})

it('asks for the finished design by the state that the approver chooses', async () => {
  const { shown, edit } = await openLayout(form, designing, { main: { programstates: states.finished } })
  const attachment = () => shown().find(key => key.startsWith('finishattach'))
  const seen = [attachment()]
  for (const programstates of ['other', states.finished, states.drafted]) {
    await edit({ programstates })
    seen.push(attachment())
  }
  expect(seen).toEqual(['finishattach?', undefined, 'finishattach!', 'finishattach?'])
})
