import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['me', ['me', 'me'], true, true],
  ['other', ['me'], true, false],
  ['me', ['me', 'other'], false, true],
  ['other', [''], false, false],
  ['other', [], true, false],
])('shows customers and history by who reads: applicant %s, responsible %j', async (applier, responsible, customers, history) => {
  for (const layoutid of form.layoutids) {
    const { page, shown } = await openLayout(form, layoutid, {
      main: { applier },
      tables: { uf_extendcustpay_glb: responsible.map((dygy, n) => ({ id: `${n}`, customer: '滨江', dygy })) },
    })
    expect([shown().includes('uf_extendcustpay_glb'), !page.historyHidden]).toEqual([customers, history])
  }
})
