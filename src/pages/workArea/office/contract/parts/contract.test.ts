/*
 * Checks what the user is told after deciding a contract when answers are lost, refused or
 * overtaken by a decision made elsewhere. The tests share one backend, whose `trouble` names the
 * requests that go wrong, and `said` collects banners and dialogs. Each test takes a contract that
 * is still undecided, so one test's decision does not meet another's.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { onPage } from '../../../parts/testing'
import { useContract } from './contract'

const said = vi.hoisted(() => [] as string[])
vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))
vi.mock('@/runtime/dialogs', async original => ({
  ...(await original<object>()),
  banner: (words: string) => said.push(words),
  dialog: async ({ message }: { message: string }) => said.push(message),
}))
const backend = makeBackend()
afterAll(() => backend.close())
// Both outlive a test: leftover words or trouble would spoil the next.
beforeEach(() => {
  said.length = 0
  backend.trouble = undefined
})

const { call, user } = backend.as('demo')
async function openNext() {
  const { id } = backend.db.get("select id from leadercontract where decision = '' and approver = ?", user.id)!
  const { decided } = await onPage(backend, () => useContract(id))
  // Loading notes which of the user's records exist already. Only later ones count as the outcome
  // of his decision.
  await decided.load({ htcano: id })
  return { id, decided }
}
/** The answer to the decision is lost, and with `all` the connection for as long as it is looked for. */
const lose = (all = false) => (backend.trouble = name => (name === 'saveLeaderApprove' || all ? 'dropAfter' : undefined))

test('what became of a decision without an answer is told as it is on record', async () => {
  const { decided } = await openNext()
  lose()
  await decided.submit('同意')
  expect(said).toEqual([`该合同已经办理：\n${user.objname} 提交：同意`])
})

// The first try is recorded, but neither its answer nor the records come through. Repeating the
// same words is then a success, whichever try was taken. With other words the first may be the one
// that stands, so the record is shown instead.
test.each([
  ['同意', '提交完成！'],
  ['同意，付款前须补齐附件', `该合同已经办理：\n${user.objname} 提交：同意`],
])('after a time without a connection, "%s" is answered with: %s', async (opinion, words) => {
  const { decided } = await openNext()
  lose(true)
  expect(await decided.submit('同意')).toBe(false)
  // What stands can't be read before the second try.
  let lost = 1
  // `lost` goes from 1 to 0 at the first lookup, which is dropped; later lookups are answered.
  backend.trouble = name => (name === 'getContractApproveRecordsById' && lost-- > 0 ? 'dropBefore' : undefined)
  await decided.submit(opinion)
  expect(said).toEqual([words])
})

test('what he has decided at his desk meanwhile is no success of the phone; a mere refusal closes nothing', async () => {
  const { id, decided } = await openNext()
  backend.trouble = name => (name === 'saveLeaderApprove' ? 'refuse' : undefined)
  // After a refusal there is no new record, so the result is false and nothing is said.
  expect([await decided.submit('同意'), said]).toEqual([false, []])
  backend.trouble = undefined
  await call('saveLeaderApprove', { htcano: id, type: '退回', remark: '金额有误' })
  await decided.submit('同意')
  expect(said).toEqual([`该合同已经办理：\n${user.objname} 退回：金额有误`])
})

test('a condition that he adds on the phone, once he has agreed at his desk, is not said to stand', async () => {
  const { id, decided } = await openNext()
  // Comes after `openNext`, so this record is new to the page and tells it that its own decision
  // is not the first.
  await call('saveLeaderApprove', { htcano: id, type: '提交', remark: '同意' })
  await decided.submit('同意，付款前须补齐附件')
  expect(said).toEqual([`该合同已经办理：\n${user.objname} 提交：同意`])
})
