import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const status = { bglx: '8a8ad0de67a0b5170167de54219e1969' }
const ended = { newgjjd: '8a8ad0a03b891d51013b945dc66d4551' }
const lost = { newxmzt: '8a8ad0a03d240e14013d28e821e71f24' }

it.each([
  [{ bglx: '8a8ad0de67a0b5170167de54219e1968', ...ended, ...lost }, ['newjxs']],
  [{ bglx: '8a8acee274b435b60174b4c6eb72318e' }, ['newname']],
  [{ bglx: '8a8acee27abd7fab017abde9072b259b' }, ['nkpgs']],
  [{ ...status, ...ended }, ['newgjjd']],
  [{ ...status, ...lost }, ['newgjjd']],
  [{ ...status, ...ended, ...lost }, ['newgjjd', 'ddyy']],
  [{ ...status, ...ended, newbqxmzt: '8a8ad094456d04c101456d76b7cc04c8' }, ['newgjjd', 'ddyy']],
  [{ bglx: 'another' }, ['newjxs', 'newgjjd', 'newname']],
])('shows the group that changes, and why a project was lost: %o', async (main, keys) => {
  const { shown } = await openLayout(form, 'any', { main })
  expect(shown().filter(key => ['newjxs', 'newgjjd', 'ddyy', 'newname', 'nkpgs'].includes(key))).toEqual(keys)
})
