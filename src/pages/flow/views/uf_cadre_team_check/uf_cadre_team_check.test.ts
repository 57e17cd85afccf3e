import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const rating = '8a8acee27a1b5dda017a1cce6b11117e'

it('rates a score by its band, empties the rating with the score, and keeps it below 0', async () => {
  const { edit, formData } = await openLayout(form, rating)
  const cases = { 69: '差', 70: '较差', 79.99: '较差', 80: '一般', 90: '较好', 94: '较好', 95: '好', 0: '差' }
  for (const [whrtztpj, word] of [...Object.entries(cases), ['100', '好'], ['-1', '好'], ['', '']]) {
    await edit({ whrtztpj })
    expect(formData.whrtpjyj_name, whrtztpj).toBe(word)
  }
})

it.each([
  [{ whrtztpj: '95' }, '文化认同:好'],
  [{ whrtztpj: '95', dtzyztpj: '70' }, '文化认同:好;带头作用:较差。'],
  [{ gzsjqztpj: '0', gzsjhztpj: '92' }, '工作实绩:较好'],
  [{ ldnlqztpj: '70', ldnlhztpj: '96' }, '领导能力:一般'],
  [{ whrtztpj: '0' }, ''],
])('joins the result of %j', async (scores, kpjg) => {
  const { edit, formData } = await openLayout(form, rating, { main: { kpjg: 'stored' } })
  expect(formData.kpjg).toBe('stored')
  await edit(scores)
  expect(formData.kpjg).toBe(kpjg)
})

it.each([
  ['found', () => [{}, {}], ['2', '0']],
  ['refused', () => Promise.reject(new Error('refused')), ['', '0']],
  ['unanswered', () => Promise.reject(silence), ['', '']],
])('counts the cadres of a chosen department: %s', async (_, directors, counts) => {
  const main = { yjbm: 'sales', zjysnums: 5, fzjnums: 3 }
  const { edit, formData, submit } = await openLayout(form, rating, { main, lookups: { directors } })
  expect([formData.zjysnums, formData.fzjnums]).toEqual(['5', '3'])
  await edit({ yjbm: 'research' })
  expect([formData.zjysnums, formData.fzjnums]).toEqual(counts)
  expect(await submit()).toBe(true)
})

it.each([
  ['8a8ad0de6b01dbfa016b1afcbe1b6f65', 23],
  ['somebody', 4],
  ['', 4],
])('shows the evaluation to two leaders in charge only: %j', async (fgld, fields) => {
  const { shown } = await openLayout(form, '8a8acee27d3c7b88017d457ab5cb58e5', { main: { fgld } })
  expect(shown()).toHaveLength(fields)
})
