// @vitest-environment node
import { describe, expect, it } from 'vitest'
import { defineForm, field, type Layout, onRefusalOnly, times } from '..'
import { openLayout } from '../testing'

const fields = {
  product: field.text('产品'),
  count: field.number('数量'),
  price: field.money('单价'),
  total: field.money('合计'),
  take: field.button('取价'),
  lines: field.table('明细', { product: field.text('产品'), price: field.money('单价') }),
}
const pause = () => new Promise(resolve => setTimeout(resolve))

/** Opens a layout whose look-up of a price answers at once while it opens, and after that when it is told what. */
async function open(layout: Layout<typeof fields, any, any>, script: Parameters<typeof openLayout>[2] = {}, atOpening = '1') {
  const waiting: ((answer: string) => void)[] = []
  const asked: string[] = []
  let always: string | undefined = atOpening
  async function price(product: string) {
    asked.push(product)
    const answer = always ?? (await new Promise<string>(resolve => waiting.push(resolve)))
    if (answer === 'refused') throw new Error(answer)
    return answer
  }
  const form = defineForm('uf_trial', fields).workflow('trial', '试验', { layout })
  const opened = await openLayout(form, 'layout', { main: { product: 'a', count: '2' }, lookups: { price }, ...script })
  always = undefined
  return {
    ...opened,
    asked,
    always: (answer: string) => (always = answer),
    /** Answers the look-up that was the nth since the opening. */
    async answer(n: number, answer: string) {
      await pause()
      waiting[n]!(answer)
      await pause()
    },
  }
}
const getPrice = async ({ formData, value }: any, row = formData) => void (row.price = await value.price(row.product))
const addUp = ({ formData }: any) => (formData.total = times(formData.price, formData.count))

describe('a list of rules', () => {
  it('goes on after the run that overtook its own', async () => {
    const { edit, answer, formData } = await open({ watchers: { product: [getPrice, addUp], count: getPrice } })
    void edit({ product: 'b' })
    await pause()
    void edit({ count: '3' })
    await answer(1, '7')
    await answer(0, '5')
    expect(formData).toMatchObject({ price: '7', total: '21' })
  })

  it('runs a rule again that another list ran too early, and shares what would be the same', async () => {
    const watchers = { product: [getPrice, addUp], count: addUp, lines: getPrice }
    const { formData, asked } = await open({ watchers }, {}, '5')
    expect([formData.total, asked]).toEqual(['10', ['a']])
  })

  it('runs again when he repeats an entry that it has taken back, though a look-up is still under way', async () => {
    const refuse = ({ formData }: any) => formData.count === '9' && (formData.count = '')
    const refuseInRow = (_: unknown, row: any) => row.price === '9' && (row.price = '')
    const layout = { watchers: { product: getPrice, count: refuse, 'lines.price': refuseInRow } }
    const { edit, formData } = await open(layout, { tables: { lines: [{ id: 'a', price: '1' }] } })
    void edit({ product: 'b' })
    for (const _ of [1, 2]) void edit({ count: '9' })
    for (const _ of [1, 2]) void edit({ price: '9' }, formData.lines[0])
    expect(formData).toMatchObject({ count: '', lines: [{ price: '' }] })
  })

  it('is taken up where it failed', async () => {
    const { edit, always, submit, formData, said } = await open({ watchers: { product: [getPrice, addUp] } })
    always('refused')
    await edit({ product: 'b' })
    always('7')
    expect([await submit(), said, await submit()]).toEqual([false, [expect.stringMatching('请核对[^]*单价：1 → 7\n合计：2 → 14$')], true])
    expect(formData).toMatchObject({ price: '7', total: '14' })
  })

  it('does not hold up the submission once its row has gone', async () => {
    const tables = { lines: [{ id: 'a', product: 'a' }, { id: 'b' }] }
    const { page, formData, submit, always } = await open({ watchers: { 'lines.product': getPrice } }, { tables }, 'refused')
    always('refused')
    expect(await submit()).toBe(false)
    await page.removeRow('lines', formData.lines[0])
    expect(await submit()).toBe(true)
  })
})

describe('a late answer is not written', () => {
  it('when it is the refusal of a run that was overtaken', async () => {
    const product = async ({ formData, value }: any) => void (formData.price = await onRefusalOnly(value.price(formData.product), ''))
    const { edit, answer, formData } = await open({ watchers: { product } })
    void edit({ product: 'b' })
    await pause()
    void edit({ product: 'c' })
    await answer(1, '7')
    await answer(0, 'refused')
    expect(formData.price).toBe('7')
  })

  it.each([
    ['product', ''],
    ['count', '7'],
  ])('when a button asked with what has changed since: %s', async (key, price) => {
    const { page, edit, answer, formData, said } = await open({ buttonFn: { take: getPrice } })
    void page.press('take')
    await edit({ [key]: '9' })
    await answer(0, '7')
    expect([formData.price, said]).toEqual([price, price ? [] : ['表单内容在处理期间有修改，请重新操作']])
  })

  it('over what was typed while it was on its way', async () => {
    const { edit, answer, formData } = await open({ watchers: { product: [getPrice, addUp] } })
    void edit({ product: 'b' })
    await pause()
    await edit({ price: '4' })
    await answer(0, '7')
    expect(formData).toMatchObject({ price: '4', total: '8' })
  })

  it.each([
    ['a field', 'price', addUp],
    ['a table', 'lines', ({ formData, rows }: any) => (formData.total = rows('lines')[0].price)],
  ])('nor is what follows from it, by way of %s', async (_, follows, rule) => {
    const take = async ({ formData, value, setRows }: any) => {
      formData.price = await value.price(formData.product)
      setRows('lines', [{ price: formData.price }])
    }
    const { edit, answer, formData } = await open({ watchers: { product: take, [follows]: rule } })
    void edit({ product: 'b' })
    await pause()
    await edit({ total: '4' })
    await answer(0, '7')
    expect(formData).toMatchObject({ price: '7', total: '4' })
    // Whatever he does now sets everything going again.
    void edit({ product: 'c' })
    await answer(1, '8')
    expect(formData.total).toBe(follows === 'price' ? '16' : '8')
  })

  it('over what was typed since its rule failed on opening', async () => {
    const makeLines = ({ setRows }: any) => setRows('lines', [{ id: 'a', product: 'made', price: '1' }], 'delete')
    const tables = { lines: [{ id: 'a', product: 'old' }] }
    const { page, edit, always, submit, formData } = await open({ doAfterGetData: [getPrice, addUp, makeLines] }, { tables }, 'refused')
    await edit({ price: '4' })
    await edit({ price: '5' }, formData.lines[0])
    await page.addRow('lines')
    await edit({ product: 'typed' }, formData.lines[1])
    always('7')
    await submit()
    expect(formData).toMatchObject({ price: '4', total: '8', lines: [{ product: 'made', price: '5' }, { product: 'typed' }] })
  })
})

describe('setRows', () => {
  it.each([
    ['themselves', (row: object) => row],
    ['as copies', (row: object) => ({ ...row })],
  ])('leaves the rows alone that it is handed back %s', async (_, handBack) => {
    const take = ({ rows, setRows }: any) => setRows('lines', [{ product: 'new' }, ...rows('lines').map(handBack)])
    const { page, formData, edit, always } = await open(
      { watchers: { 'lines.product': getPrice }, buttonFn: { take } },
      { tables: { lines: [{ id: 'a', product: 'a' }] } },
    )
    always('7')
    await page.addRow('lines')
    await edit({ product: 'b' }, formData.lines[1])
    for (const row of formData.lines) await edit({ price: '4' }, row)
    page.sheet.set(['price'], { required: true }, formData.lines[1])
    await page.press('take')
    const lines = formData.lines.map((row: any) => row.price + (page.sheet.cells('lines', row)[1]!.required ? '!' : ''))
    expect(lines).toEqual(['7', '4', '4!'])
  })

  const makeLines = async ({ formData, value, setRows }: any) => {
    const price = await value.price(formData.product)
    setRows('lines', [{ product: 'made', price }], 'delete')
  }
  const afterOpening = (page: any) => page.opening || makeLines(page)
  it.each([
    ['a button comes to nothing', 'take', ['a 4', 'typed ']],
    ['a watcher replaces it', 'product', ['made 7', 'typed ']],
  ])('leaves no row beside the one that replaces it, also when it was corrected meanwhile: %s', async (_, cause, rows) => {
    const layout = { watchers: { product: afterOpening }, buttonFn: { take: makeLines } }
    const { page, edit, answer, formData, said } = await open(layout, { tables: { lines: [{ id: 'a', product: 'a' }] } })
    void (cause === 'take' ? page.press('take') : edit({ product: 'b' }))
    await pause()
    await edit({ price: '4' }, formData.lines[0])
    await page.addRow('lines')
    await edit({ product: 'typed' }, formData.lines.at(-1))
    await answer(0, '7')
    expect([formData.lines.map(({ product, price }: any) => `${product} ${price}`), said.length]).toEqual([rows, 1])
  })

  it('deletes no row that was put back', async () => {
    const doAfterGetData = [
      ({ setRows }: any) => setRows('lines', [], 'delete'),
      ({ setRows, allData }: any) => setRows('lines', allData.lines.slice(1)),
    ]
    const { submit, saved } = await open({ doAfterGetData }, { tables: { lines: ['a', 'b'].map(id => ({ id, product: '漆' })) } })
    await submit()
    expect(saved).toMatchObject([[{ operatetype: 'D', columns: [{ id: 'a' }] }]])
  })
})
