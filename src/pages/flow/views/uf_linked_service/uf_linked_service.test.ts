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

it('leaves after a return what the applicant has given without an application', async () => {
  const main = { linkytbapply: '', areamanage: 'li', projectname: 'flats', auxiliary: '角钢' }
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const { submit, saved } = await openLayout(form, 'linked-application', { main, endpoints })
  expect([await submit(), saved]).toEqual([true, []])
})

it.each([
  ['another application', 'school', 'FW2', true],
  ['none', '', '', true],
  ['one without a service', 'bare', '', true],
  ['one that the server refuses to tell', 'secret', '', false],
])('takes over what a link finds, and nothing of another application stays: %s', async (_, linkytbapply, applyno, submitted) => {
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
  expect([formData.applyno, await submit()]).toEqual([applyno, submitted])
})
