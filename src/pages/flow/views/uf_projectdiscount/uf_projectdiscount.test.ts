import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'
import { belowLimit, withoutLimit } from './lookups.server'

const summary = '8a8aced67b22e717017b2f8d07e11adb'
const departmental = '8a8ad0f857bd455e0157e0eafddf2455'
const checking = '8a8ad0de683181f201684a150c830bfc'
const beyondLimit = '8a8ad0de683181f201684a02bb627b3b'

it.each([
  [summary, '', ['300000'], ['cashtype']],
  [summary, '', ['300000.01', '5'], ['cashtype', 'uf_pjcount_analysis']],
  [departmental, '', ['300000'], ['uf_pjcount_cmp']],
  [departmental, '8a8ad0de5a5de20b015a7f619f471353', ['400000'], ['cashtype', 'uf_pjcount_cmp', 'uf_pjcount_analysis']],
])('%s for the department "%s" and the amounts %j', async (layout, department, amounts, keys) => {
  const uf_pjcount_analysis = amounts.map(vlttotalamt => ({ id: vlttotalamt, vlttotalamt }))
  const { shown } = await openLayout(form, layout, { main: { department }, tables: { uf_pjcount_analysis } })
  expect(shown().filter(key => /cashtype|_cmp|_analysis/.test(key))).toEqual(keys)
})

it('saves the cost before tax and the freight, also while the analysis is hidden', async () => {
  const uf_pjcount_analysis = [
    { id: 'a', vlttotalcost: '117', freight: '8' },
    { id: 'b', product: '面漆' },
  ]
  const { submit, saved } = await openLayout(form, summary, {
    main: { title: '折扣', projectname: '滨江', projectamount: '900000' },
    tables: { uf_pjcount_analysis },
  })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([
    { id: 'a', bussinessrate: '100.00', freightrate: '8' },
    { id: 'b', bussinessrate: '0.00' },
  ])
})

const { db, close } = makeBackend(form)
afterAll(close)
const answer = ({ text, values }: { text: string; values: unknown[] }) => db.all(text, ...(values as string[]))
const master = {
  belowLimit: (product: string, rate: string) => answer(belowLimit(product, rate)),
  withoutLimit: (product: string) => answer(withoutLimit(product)),
}

function check(products: string[], lookups: typeof master, sfgdqx = '', endpoints = {}) {
  const uf_pjcount_cmp = products.map(id => ({ id, productnm: `project-${id.split(' ')[0]}`, bargainrate: id.split(' ')[1] }))
  const main = { projectname: '滨江', projectamount: '900000', sfgdqx }
  return openLayout(form, checking, { main, tables: { uf_pjcount_cmp }, lookups, endpoints })
}

it.each([
  [['stone 80', 'stone 100'], '', false],
  [['stone 85', 'stone 79.9'], '', true],
  [['stone 85', 'floor 100'], '', true],
  [['unknown 1'], '', false],
  [[], '', false],
  [['stone 90'], beyondLimit, false],
])('the rates %j change the mark "%s": %s', async (products, sfgdqx, marks) => {
  const { submit, saved } = await check(products, master, sfgdqx)
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, marks ? [{ id: 'main', sfgdqx: beyondLimit }] : []])
})

const refuse = () => {
  throw new Error('refused')
}
it.each([
  ['stone 90', master, ''],
  ['stone 79', master, beyondLimit],
  ['stone 90', { ...master, belowLimit: refuse }, beyondLimit],
])('after a return the rate %s is marked anew: %#', async (product, lookups, mark) => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const { submit, formData } = await check([product], lookups, beyondLimit, endpoints)
  expect([await submit(), formData.sfgdqx]).toEqual([true, mark])
})

it.each([
  ['goes on after a refusal', new Error('refused'), true],
  ['stops without a reply', silence, false],
])('%s', async (_, failure, submitted) => {
  const belowLimit = () => {
    throw failure
  }
  const { submit, saved } = await check(['floor 90'], { ...master, belowLimit })
  expect([await submit(), saved.length]).toEqual([submitted, Number(submitted)])
})
