import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('keeps on opening what the request holds', async () => {
  const { submit, saved } = await openLayout(form, 'linked-application', {
    main: { linkytbapply: 'flats', areamanage: 'successor' },
    lookups: { serviceApplication: () => [{ areamanage: 'applier' }] },
  })
  expect([await submit(), saved]).toEqual([true, []])
})

it.each([
  ['another application', 'school', 'FW2'],
  ['none', '', 'FW1'],
  ['one that the server refuses to tell', 'secret', 'FW1'],
])('takes over what a link finds, and else keeps what it has: %s', async (_, linkytbapply, applyno) => {
  const answers: Record<string, () => unknown> = {
    flats: () => [{ applyno: 'FW1' }],
    school: () => [{ applyno: 'FW2' }],
    secret: () => Promise.reject(new Error('refused')),
  }
  const { formData, edit, submit } = await openLayout(form, 'linked-application', {
    main: { linkytbapply: 'flats' },
    lookups: { serviceApplication: (link: string) => answers[link]?.() },
  })
  await edit({ linkytbapply })
  expect([formData.applyno, await submit()]).toEqual([applyno, true])
})
