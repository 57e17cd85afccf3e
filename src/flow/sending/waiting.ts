import { Failed } from '../ended'

interface Waiting {
  requestid: string
  currentnode: string
  workflowid: string
}
const size = 200
const triesOfAPage = 3
const mostSearches = 5

type Row = Pick<Waiting, 'requestid' | 'currentnode'> & { requestname?: string }
type Ask = (question: object) => Promise<Row[] | null | undefined>

/** Whether a request still stands in the approver's to-do list at this node, as after a submission without an answer. `ask` reads a page of it. */
export async function stillWaits(request: Waiting, ask: Ask): Promise<boolean> {
  const row = await findWaiting(request, ask)
  return !!row && row.currentnode === request.currentnode
}

/** The row of a request in the approver's to-do list: the one at this node, where it stands there at several. */
export async function findWaiting({ requestid, currentnode, workflowid }: Waiting, ask: Ask): Promise<Row | undefined> {
  const failed = () => new Failed('getApprovalTodoList', true)
  async function pageOnce(current: number): Promise<Row[]> {
    const rows = await ask({ current, size, requestname: '', workflowid })
    // Nothing may stand for an empty page past the end, but does not say that the list is empty.
    if (!rows && current === 1) throw failed()
    return rows ?? []
  }
  // What was read so far is not given up for one page that fails.
  const page = (current: number, tries: number): Promise<Row[]> =>
    pageOnce(current).catch(failure => (tries > 1 ? page(current, tries - 1) : Promise.reject(failure)))

  // A row slips between two pages when the list shifts meanwhile: it has gone only when two searches in a row find the same.
  let before = ''
  let other: Row | undefined
  for (let search = 0; search < mostSearches; search++) {
    const found = new Set<string>()
    for (let current = 1; ; current++) {
      const known = found.size
      const rows = await page(current, before || known ? triesOfAPage : 1)
      const own = rows.filter(row => row.requestid === requestid)
      const here = own.find(row => row.currentnode === currentnode)
      if (here) return here
      other ??= own[0]
      for (const row of rows) found.add(`${row.requestid} ${row.currentnode}`)
      // Past its end a list gives no rows or, on some servers, its last page again.
      if (found.size === known) break
    }
    const all = [...found].join()
    if (!all || all === before) return other
    before = all
  }
  throw failed()
}
