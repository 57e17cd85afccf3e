import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

it.each([
  [5, []],
  [6, ['子表不得超过5行']],
])('counts %i lines, one without a product among them, and lets one be taken away', async (length, refusals) => {
  const { page, formData, submit, said, saved } = await openLayout(form, '8a8acee28184206a01818f64702b34fc', {
    main: { switchdate: '2024-06-01' },
    tables: { uf_gylcpbzqh_sub: Array.from({ length }, (_, n) => ({ id: `line${n}`, factory: '上海', product: n ? '底漆' : '' })) },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
  if (!refusals.length) return
  expect(page.sheet.item('uf_gylcpbzqh_sub')).toMatchObject({ disabled: false, removable: true })
  await page.removeRow('uf_gylcpbzqh_sub', formData.uf_gylcpbzqh_sub[2])
  expect([await submit(), saved.flat().map(set => [set.operatetype, valuesOf(set)])]).toEqual([true, [['D', { id: 'line2' }]]])
})
