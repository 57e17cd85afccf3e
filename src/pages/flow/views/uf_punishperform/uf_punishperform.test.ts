import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([true, false])('saves the proof and submits only when the executor confirms: %s', async confirms => {
  const { edit, submit, said, saved } = await openLayout(form, '8a8ad0205929faad015938cef4ec53fa', { confirms })
  await edit({ perattch: 'notice' })
  expect([await submit(), saved.length, said]).toEqual([confirms, Number(confirms), ['请确认已执行处罚后再提交流程!']])
})
