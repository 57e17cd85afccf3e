import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const open = (passno: string) => openLayout(form, '8a8acee27b734a8f017b76bc732c1ba8', { main: { post: 'post', passno } })

it('hides a pass number that was given before', async () => {
  const { shown, submit, saved } = await open('T-1')
  expect([shown().includes('passno!'), await submit(), saved]).toEqual([false, true, []])
})

it('asks for a missing one, which stays in sight while it is typed', async () => {
  const { shown, submit, said, edit } = await open('')
  expect([await submit(), said]).toEqual([false, ['请输入通行证号']])
  await edit({ passno: 'T' })
  expect(shown()).toContain('passno!')
})
