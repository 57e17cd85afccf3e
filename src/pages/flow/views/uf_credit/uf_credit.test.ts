// @vitest-environment node
import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { barred, exemptTypes } from './options'

const checking = '8a8acee26f1c00c2016f1c2299a605c6'

it.each([
  [() => barred, '', ['该客户为黑名单客户']],
  [() => barred, exemptTypes[1], []],
  [() => 'other', '', []],
  [() => Promise.reject(silence), '', []],
])('tells of the blacklist, and blocks nothing: %#', async (latestMeasure, creditorgtype, notices) => {
  const { said, submit } = await openLayout(form, checking, { main: { distrcode: 'dealer', creditorgtype }, lookups: { latestMeasure } })
  expect([await submit(), said]).toEqual([true, notices])
})

it.each([
  ['100', '20', true],
  ['100', '100.00', false],
  ['100', '', false],
])('asks before %s goes on against a cap of "%s"', async (dsfsxed, yjsxed, asks) => {
  const { said, submit } = await openLayout(form, checking, { main: { dsfsxed, yjsxed }, confirms: false })
  expect([await submit(), said]).toEqual([!asks, asks ? ['已超过第三方最高申请额度,请确认是否提交!'] : []])
})

it('submits only with the lines lowered, and lowers them once however often the request is opened and submitted', async () => {
  const backend = makeBackend(form)
  onTestFinished(() => backend.close())
  const { requestid } = backend.sample('uf_credit', 'lower-lines')
  const main = backend.db.get('select distrcode, zstjed, zstjedxy, zstjeddy from uf_credit where requestid = ?', requestid)!
  const lines = () =>
    [
      ...backend.db.all('select lineofcredit, creditline from uf_customer_finance where requestid = ?', main.distrcode),
      ...backend.db.all('select creditline from uf_cust_finance_detail where financeaccountrequestid = ?', main.distrcode),
    ].flatMap(row => Object.values(row).map(Number))
  async function submit(values: object) {
    const updateTableRecordListBySqls = async (body: object) =>
      (await backend.as('demo').call('updateTableRecordListBySqls', { ...body, requestid })).data
    const page = await openLayout(form, 'lower-lines', { main: { ...main, ...values }, endpoints: { updateTableRecordListBySqls } })
    return page.submit()
  }

  backend.trouble = () => 'refuse'
  expect([await submit({}), lines()]).toEqual([false, [600000, 80000, 400000, 200000]])
  backend.trouble = undefined
  for (const lstjed of ['-5', '']) expect([await submit({ lstjed }), lines()]).toEqual([true, [450000, 80000, 300000, 150000]])
  const temporaryOnly = { zstjed: '0', lstjed: '20000', zstjedxy: '', zstjeddy: '' }
  expect([await submit(temporaryOnly), lines()]).toEqual([true, [450000, 60000, 300000, 150000]])
})
