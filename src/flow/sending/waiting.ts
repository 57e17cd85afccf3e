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

const standsAt = ({ currentnode }: Waiting, row?: Row) => !!row && row.currentnode === currentnode

/** Whether each of these requests still stands in the approver's to-do list at its node, as after a submission without an answer. `ask` reads a page of it. */
export async function stillWait(requests: Waiting[], ask: Ask): Promise<boolean[]> {
  const rows = await findRows(requests, ask)
  return requests.map((request, n) => standsAt(request, rows[n]))
}

/** The row of a request in the approver's to-do list: the one at this node, where it stands there at several. */
export const findWaiting = async (request: Waiting, ask: Ask): Promise<Row | undefined> => (await findRows([request], ask))[0]

/** Reads the list once for all of them. */
async function findRows(requests: Waiting[], ask: Ask): Promise<(Row | undefined)[]> {
  const workflows = new Set(requests.map(request => request.workflowid))
  const workflowid = workflows.size > 1 ? '' : requests[0]?.workflowid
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
  let found: (Row | undefined)[] = []
  for (let search = 0; search < mostSearches; search++) {
    const seen = new Set<string>()
    for (let current = 1; ; current++) {
      const known = seen.size
      const rows = await page(current, before || known ? triesOfAPage : 1)
      found = requests.map((request, n) => {
        const own = [found[n], ...rows].filter(row => row?.requestid === request.requestid)
        return own.find(row => standsAt(request, row)) ?? own[0]
      })
      if (found.every((row, n) => standsAt(requests[n]!, row))) return found
      for (const row of rows) seen.add(`${row.requestid} ${row.currentnode}`)
      // Past its end a list gives no rows or, on some servers, its last page again.
      if (seen.size === known) break
    }
    const all = [...seen].join()
    if (!all || all === before) return found
    before = all
  }
  throw failed()
}
