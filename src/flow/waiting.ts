interface Waiting {
  requestid: string
  currentnode: string
  workflowid: string
}
const size = 100

/** Whether a request still stands in the approver's to-do list at this node, as after a submission without an answer. `ask` reads a page of it. */
export async function stillWaits<Row extends Pick<Waiting, 'requestid' | 'currentnode'>>(
  { requestid, currentnode, workflowid }: Waiting,
  ask: (question: object) => Promise<Row[]>,
): Promise<boolean> {
  for (let current = 1; ; current++) {
    const rows = await ask({ current, size, requestname: '', workflowid })
    if (rows.some(row => row.requestid === requestid && row.currentnode === currentnode)) return true
    if (!rows.length) return false
  }
}
