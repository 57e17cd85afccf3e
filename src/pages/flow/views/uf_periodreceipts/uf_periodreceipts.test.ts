import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const refused = () => Promise.reject(new Error('refused'))

it('totals a period anew when either of its days changes', async () => {
  const { edit, formData, page } = await openLayout(form, '8a8ad0944e84f759014e9009697c0cd4', {
    main: { sectionrange2: 'stored', totalvalues: '200', keptwvalues: '1' },
    lookups: { received: (from, to) => (to === 'failing' ? refused() : to === 'empty' ? '0' : from ? '12345.67' : '300') },
  })
  for (const [change, totals] of [
    [{ sectionrange2: 'later' }, ['300', '1.5']],
    [{ sectionrange1: 'earlier' }, ['12345.67', '61.72835']],
    [{ sectionrange2: 'failing' }, ['', '']],
    [{ sectionrange2: 'empty' }, ['0', '0']],
  ] as const) {
    await edit(change)
    expect([formData.totalvalues, formData.keptwvalues]).toEqual(totals)
    expect(page.scheduler.unfinished).toHaveLength(totals[0] ? 0 : 1)
  }
})
