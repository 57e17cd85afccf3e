// @vitest-environment node
import { afterAll, expect, test } from 'vitest'
import { defineForm, field } from '../../src/flow'
import { makeBackend } from '../direct'
import { forms } from '../forms'

const table = 'uf_test_transfers'
const [issuccess, version] = [field.text('结果'), field.text('版本')]
const form = defineForm(table, {
  uf_factorybom: field.table('抬头', { issuccess, version, issuccess1: issuccess, version1: version }),
  uf_sformula: field.table('配方', { issuccess, sversion: version }),
})
forms.set(table, form.workflow('transfers', '测试', { one: {} }))
const backend = makeBackend()
afterAll(() => backend.close())
const { requestid } = backend.sample(table, 'one')
const body = { arg2: 'SAPTestFormulaService', arg3: 'updateEditionTxt', arg4: '1', arg5: requestid }

test.each([
  ['somebody who does not handle the request', 'clerk', {}],
  ['an unknown method', 'demo', { arg3: 'constructor' }],
  ['a value that holds the separator', 'demo', { arg5: `a;;${requestid}` }],
])('no service runs for %s', async (_, user, change) => {
  expect((await backend.as(user).call('InvokingOaInterface', { ...body, ...change })).code).toBe(500)
})

test.each([
  ['', 'S', ''],
  ['E', 'E', '存在同步失败的配方'],
])('a transfer with the result "%s" ends as "%s"', async (before, after, data) => {
  backend.db.run("update uf_factorybom set issuccess = '', issuccess1 = 'S' where requestid = ?", requestid)
  backend.db.run('update uf_sformula set issuccess = ? where requestid = ?', before, requestid)
  expect(await backend.as('demo').call('InvokingOaInterface', body)).toMatchObject({ code: 200, data })
  expect(backend.db.all('select distinct issuccess from uf_sformula where requestid = ?', requestid)).toEqual([{ issuccess: after }])
})

test('a service changes no request but the one that waits for the caller', async () => {
  const waits = "select requestid from requeststep where operator = ? and submitdate = ''"
  const clerk = backend.as('clerk')
  const own = backend.db.get(waits, clerk.user.id)!.requestid
  backend.db.run("update uf_factorybom set issuccess = '' where requestid = ?", requestid)
  await clerk.call('InvokingOaInterface', { ...body, arg4: '2', arg5: `${requestid};;${own}` })
  expect(backend.db.all('select distinct issuccess from uf_factorybom where requestid = ?', requestid)).toEqual([{ issuccess: '' }])
})
