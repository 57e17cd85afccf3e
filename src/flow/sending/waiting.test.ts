// @vitest-environment node
import { expect, it } from 'vitest'
import { stillWait } from './waiting'

const row = (n: number) => ({ requestid: String(n), currentnode: 'node', workflowid: 'flow' })
const stillWaits = async (request: ReturnType<typeof row>, ask: Parameters<typeof stillWait>[1]) => (await stillWait([request], ask))[0]

/** Searches a list of five pages for the first row of its second, or for one that it lacks. `meanwhile` follows each page that is read. */
function search(wanted: 'there' | 'gone', meanwhile: (list: unknown[], calls: number) => void) {
  const list = Array.from({ length: 10 }, (_, n) => row(n))
  let calls = 0
  return stillWaits(row(wanted === 'there' ? 2 : -1), async ({ current }: any) => {
    const page = list.slice(current * 2 - 2, current * 2)
    meanwhile(list, ++calls)
    return page
  })
}

it('finds a request that slips onto a page which was read already', async () => {
  const shift = (list: unknown[], calls: number) => calls === 1 && list.shift()
  expect([await search('there', shift), await search('gone', shift)]).toEqual([true, false])
})

it('asks again for a page that fails', async () => {
  const failing = (_: unknown, calls: number) => {
    if (calls % 2 === 0) throw new Error('no reply')
  }
  expect(await search('gone', failing)).toBe(false)
})

it('gives no answer while the list never stands still', async () => {
  await expect(search('gone', (list, calls) => (list[0] = row(100 + calls)))).rejects.toThrow('getApprovalTodoList')
})

it('comes to an end on a server that repeats its last page', async () => {
  let calls = 0
  const ask = async ({ current }: any) => (++calls > 50 ? Promise.reject(new Error('endless')) : [row(Math.min(current, 3))])
  expect([await stillWaits(row(3), ask), await stillWaits(row(-1), ask)]).toEqual([true, false])
})

it('takes nothing for the end of a list, but not for an empty list', async () => {
  const [endless, nothing] = [async ({ current }: any) => (current > 1 ? null : [row(0)]), async () => null]
  expect([await stillWaits(row(0), endless), await stillWaits(row(-1), endless)]).toEqual([true, false])
  await expect(stillWaits(row(0), nothing)).rejects.toThrow('getApprovalTodoList')
})

it('reads the list together for all that were sent in a batch, whatever their workflows', async () => {
  const list = [row(0), { ...row(1), currentnode: 'next' }, { ...row(1), currentnode: 'node' }, row(2)]
  const asked: unknown[] = []
  const ask = async ({ current, workflowid }: any) => (asked.push(workflowid), list.slice(current * 2 - 2, current * 2))
  const gone = [{ ...row(2), currentnode: 'former' }, row(3)]
  expect(await stillWait([row(0), row(1), ...gone], ask)).toEqual([true, true, false, false])
  expect(await stillWait([row(0), { ...row(2), workflowid: 'other' }], ask)).toEqual([true, true])
  expect(asked).toEqual([...Array(6).fill('flow'), '', ''])
})
