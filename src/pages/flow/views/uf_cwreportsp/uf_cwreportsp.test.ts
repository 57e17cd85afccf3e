import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('builds the report from the record, and saves none of it', async () => {
  const { formData, submit, saved } = await openLayout(form, '8a8ad09453d06acb01540ed489e2186f', {
    main: { flowno: 'CW1', bqcost: 600, bqjlr: 0, bqlrze: null, jlr: 'a value' },
  })
  const figures = Object.fromEntries(formData.uf_new_table.map(({ title, bqsj }: Record<string, string>) => [title, bqsj]))
  expect(figures).toMatchObject({ 营业收入: '', 营业成本: '600', 净利润: '0', 利润总额: '', 毛利率: '见电脑端' })
  expect([formData.uf_new_table.length, await submit(), saved]).toEqual([20, true, []])
})
