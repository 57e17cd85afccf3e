import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const extension = '8a8acee26be3f462016bf31b35bd2a34'
const waterproofing = '8a8acee272bc8d810172bca3561304d3'
const stored = { id: 'main', requestid: 'request', dqqtxsj: '2024-05-01 08:30', isflag: '防水', yqrq: '', hxrq: '2020-01-01', sfyq: '1' }

it('shows the reminder and the kind of work in the waterproofing list only, and saves nothing', async () => {
  for (const [layoutid, extra] of Object.entries({ [extension]: [], [waterproofing]: ['dqqtxsj', 'isflag'] })) {
    const { shown, formData, submit, saved, said } = await openLayout(form, layoutid, { tables: { uf_wgz_dqyq: [stored] } })
    expect(shown().filter(key => key in { dqqtxsj: 1, isflag: 1 })).toEqual(extra)
    expect(formData).toMatchObject(stored)
    expect([await submit(), saved, said]).toEqual([true, [], []])
  }
})
