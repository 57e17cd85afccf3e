import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { usedUp } from '.'

const handing = '8a8acee26d6c8afc016d6ceb38ed068b'
const closing = '8a8acee26d6e0c13016d70992afb092b'
const open = (layout: string, main: object) => openLayout(form, layout, { main: { amount: '800', ...main } })

it.each([
  [handing, { sfxhwc: usedUp }, []],
  [handing, { sfxhwc: 'no', jjperson: 'li' }, []],
  [handing, { sfxhwc: 'no' }, ['消耗完成方可提交，若需离职交接，请选择交接人!']],
  [closing, { sfxhwc: usedUp }, []],
  [closing, { jjperson: 'li' }, ['是否消耗完成为否，无法提交']],
])('%s checks %o', async (layout, main, refusals) => {
  const { submit, said, saved } = await open(layout, main)
  expect([await submit(), said, saved]).toEqual([!refusals.length, refusals, []])
})

it.each([handing, closing])('%s needs no amount to tell that all is used up', async layout => {
  const { submit } = await openLayout(form, layout, { main: { sfxhwc: usedUp } })
  expect(await submit()).toBe(true)
})

it('offers the answer that lets the request go on', async () => {
  const lookups = { optionsBeside: ([known]: string[]) => [{ known, id: known }] }
  const { page, edit, submit } = await openLayout(form, closing, { main: { amount: '800', sfxhwc: 'no' }, lookups })
  await edit({ sfxhwc: page.sheet.item('sfxhwc').list?.[0]?.id })
  expect(await submit()).toBe(true)
})

it('requires the successor once it has refused for want of one', async () => {
  const { submit, shown } = await open(handing, { sfxhwc: 'no' })
  expect(shown()).toContain('jjperson?')
  await submit()
  expect(shown()).toContain('jjperson!')
})

it('asks anew for the successor when the approver says that something is left', async () => {
  const { formData, edit, shown } = await open(handing, { sfxhwc: 'no', jjperson: 'li' })
  await edit({ sfxhwc: usedUp })
  expect([formData.jjperson, shown()]).toEqual(['li', ['amount', 'sfxhwc?']])
  await edit({ sfxhwc: 'no' })
  expect([formData.jjperson, shown()]).toEqual(['', ['amount', 'sfxhwc?', 'sfyjjr', 'jjperson!']])
})
