import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const byHand = '8a8acee27f0be041017f1a072db73610'
const stored = {
  custname: 'c',
  bblx: 'v',
  custtype: 't',
  qrcsjb_name: '省会',
  qrhtl19: '120000',
  qrhtl20: '80000',
  zcbl: '1',
  zdzced: '99',
}
const lookups = {
  levelNamed: (name: string) => (name === '断线' ? Promise.reject(silence) : name === '未知' ? [] : [{ id: name }]),
  supportRatio: (...keys: string[]) => (/^v,(省会|地级),t$/.test(keys.join()) ? [{ zcbl: 3 }] : []),
}
const open = (main: object) => openLayout(form, '8a8ad0de67f319fb0167f4547a8a4716', { main: { ...stored, ...main }, lookups })

it.each([
  ['地级', {}, '3', '6000', true],
  ['地级', { qrhtl20: '' }, '3', '3600', true],
  ['地级', { zclx: byHand }, '3', '99', true],
  ['地级', { zclx: byHand, zdzced: '' }, '3', '', false],
  ['县级', { zclx: byHand }, '', '99', true],
  ['县级', {}, '', '', false],
  ['未知', {}, '', '', false],
  ['断线', {}, '', '', false],
])('the level %s with %j gives a ratio of "%s" and "%s"', async (level, main, zcbl, zdzced, submitted) => {
  const { formData, edit, submit } = await open(main)
  expect(formData).toMatchObject({ zcbl: '1', zdzced: '99', ...main })
  await edit({ qrcsjb: level, qrcsjb_name: level })
  expect([formData.zcbl, formData.zdzced, await submit()]).toEqual([zcbl, zdzced, submitted])
})

it('does not lose the stored amount when a level without a ratio is left and chosen again', async () => {
  const { formData, edit, submit, saved } = await open({ qrcsjb: '县级', qrcsjb_name: '县级' })
  for (const [level, amount] of [
    ['地级', '6000'],
    ['县级', ''],
  ]) {
    await edit({ qrcsjb: level, qrcsjb_name: level })
    expect(formData.zdzced).toBe(amount)
  }
  expect([await submit(), saved]).toEqual([false, []])
})

it('opens the amount for one kind of support, and computes it again for any other', async () => {
  const { formData, edit, shown } = await open({ zclx: byHand })
  expect(shown()).toContain('zdzced?')
  await edit({ zclx: 'other' })
  expect([formData.zdzced, shown().includes('zdzced')]).toEqual(['2000', true])
})

it('takes no amount that was entered by hand for a kind of support that goes by a ratio', async () => {
  const { edit, submit, formData } = await open({ zclx: byHand })
  await edit({ qrcsjb: '县级', qrcsjb_name: '县级' })
  await edit({ zdzced: '999999' })
  expect(formData.zdzced).toBe('999999')
  await edit({ zclx: 'other' })
  expect([formData.zdzced, await submit()]).toEqual(['', false])
})

it('submits to the workflow whose page was opened', async () => {
  const workflowid = '8a8acee2775cc95e01775cdfe3ed0403'
  const { submit, calls } = await openLayout(form, '8a8ad0de67f319fb0167f4547a8a4716', { main: stored, workflowid })
  await submit()
  expect(calls.at(-1)).toMatchObject(['submitWorkflow', { workflowid }])
})
