// @vitest-environment node
import { readFileSync } from 'node:fs'
import { afterAll, expect, test } from 'vitest'
import { assumed, defineForm, field } from '../../src/flow'
import { FormPage } from '../../src/flow/testing'
import { makeBackend, type Reply } from '../direct'
import { forms } from '../forms'
import { type Guess, guessesIn } from './names'

const [layout, kinds] = ['b'.repeat(32), 'c'.repeat(32)]
/** As the app has it. */
const guessed = defineForm('uf_test_contract', {
  title: field.text('标题'),
  ...assumed({ amount: field.money('金额'), kind: field.select('类别'), lines: field.table('明细', { price: field.money('单价') }) }),
})
  .provisional()
  .workflow('a'.repeat(32), '合同', { signing: { edit: ['amount', 'kind!', 'lines'] } })
/** As the company does. */
const real = defineForm('uf_hetong', {
  title: field.text('标题'),
  je: field.money('金额'),
  lb: field.select('类别', kinds),
  uf_hetong_mx: field.table('明细', { dj: field.money('单价') }),
}).workflow('a'.repeat(32), '合同', { [layout]: { edit: ['je', 'lb', 'uf_hetong_mx'] } })
for (const form of [guessed, real]) forms.set(form.table, form)

const backend = makeBackend(real)
afterAll(() => backend.close())

test('the guide’s translation lets a form run under the names that the company has', async () => {
  const company: Record<string, string> = {
    uf_test_contract: 'uf_hetong',
    lines: 'uf_hetong_mx',
    signing: layout,
    'uf_test_contract.amount': 'je',
    'uf_test_contract.kind': 'lb',
    'lines.price': 'dj',
  }
  const names: Guess[] = guessesIn(guessed).map(guess => ({ ...guess, company: guess.what === 'list' ? kinds : company[guess.app]! }))
  expect(names.filter(({ company }) => !company)).toEqual([])

  const [, code] = /```js\n(\/\*\* Turns[^]*?)```/.exec(readFileSync('docs/gateway.md', 'utf8'))!
  const { translate } = await import(/* @vite-ignore */ `data:text/javascript,${encodeURIComponent(code!)}`)
  const demo = backend.as('demo')
  const call = async (endpoint: string, body: object) => {
    const { code, msg, data }: Reply = await demo.call(endpoint, body)
    return code === 200 ? data : Promise.reject(new Error(`${endpoint}: ${msg}`))
  }
  const { requestid, currentnode, workflowid } = backend.sample('uf_hetong', layout)
  const told: string[] = []
  const page = FormPage.open(
    guessed,
    'signing',
    requestid,
    currentnode,
    {
      request: async (endpoint: string, body: object) => ({ code: 200, data: await translate(names, call)(endpoint, body) }),
      toast: (message: string) => void told.push(message),
      alert: (message: string) => told.push(message),
      confirm: async () => true,
      report: (fault: unknown) => void told.push(String(fault)),
      userInfo: { ...demo.user, orgidDesc: '' },
    },
    workflowid,
  )!
  await page.load()

  const { formData, items } = page.sheet
  const other = items.find(({ key }) => key === 'kind')!.list!.find(({ id }) => id !== formData.kind)!
  expect(formData.kind_name).not.toBe('')
  await page.change(data => {
    Object.assign(data, { amount: '1234.5', kind: other.id })
    data.lines[0].price = '7'
  })
  await page.addRow('lines')
  await page.change(data => (data.lines.at(-1).price = '8'))
  expect([await page.submission.submit('同意'), told]).toEqual([true, []])
  expect(backend.db.get('select je, lb from uf_hetong where requestid = ?', requestid)).toEqual({ je: 1234.5, lb: other.id })
  const prices = backend.db.all('select dj from uf_hetong_mx where requestid = ?', requestid).map(({ dj }) => dj)
  expect(prices).toEqual(expect.arrayContaining([7, 8]))
})
