import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  [5, []],
  [6, ['子表不得超过5行']],
])('counts %i lines, an empty one among them', async (length, refusals) => {
  const { submit, said } = await openLayout(form, '8a8acee28184206a01818f64702b34fc', {
    main: { switchdate: '2024-06-01' },
    tables: { uf_gylcpbzqh_sub: Array.from({ length }, (_, n) => ({ id: `line${n}`, product: n ? '底漆' : '' })) },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
