import { Failed } from './ended'

interface Waiting {
  requestid: string
  currentnode: string
  workflowid: string
}
const size = 200
const triesOfAPage = 3
const mostSearches = 5

/** Whether a request still stands in the approver's to-do list at this node, as after a submission without an answer. `ask` reads a page of it. */
export async function stillWaits<Row extends Pick<Waiting, 'requestid' | 'currentnode'>>(
  { requestid, currentnode, workflowid }: Waiting,
  ask: (question: object) => Promise<Row[]>,
): Promise<boolean> {
  // What was read so far is not given up for one page that fails.
  const page = (current: number, tries: number): Promise<Row[]> =>
    ask({ current, size, requestname: '', workflowid }).catch(failure => (tries > 1 ? page(current, tries - 1) : Promise.reject(failure)))

  // A row slips between two pages when the list shifts meanwhile: it has gone only when two searches in a row find the same.
  let before = ''
  for (let search = 0; search < mostSearches; search++) {
    let found = ''
    for (let current = 1; ; current++) {
      const rows = await page(current, before || found ? triesOfAPage : 1)
      if (rows.some(row => row.requestid === requestid && row.currentnode === currentnode)) return true
      if (!rows.length) break
      found += rows.map(row => `${row.requestid} ${row.currentnode},`).join('')
    }
    if (!found || found === before) return false
    before = found
  }
  throw new Failed('getApprovalTodoList', true)
}
