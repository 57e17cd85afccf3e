/** One request in a list, as the server sends it. */
export interface RequestRow {
  requestid: string
  requestname: string
  workflowid: string
  workflowname: string
  /** The node at which the user handles the request, and its name. */
  currentnode: string
  requestnode: string
  creator: string
  receivedate: string
  userimage?: string
  /** "1": masked, nobody sees who created it. */
  isshield?: string
  /** "1": has been read. */
  isreceived?: string
  /** Anything puts a mark in the corner. */
  tag?: string
  /** The post under which the user handles it. */
  postsetid?: string
  /** "ht": a task of the BPM system, with the values that its page wants. */
  bpmsource?: string
  status?: string
  ownerId?: string
  assigneeId?: string
  isbpmtask?: string
  procInstId?: string
  isRead?: string
  nodeId?: string

  /** "1": may be submitted from the list. Known a moment after the row itself. */
  allowflag?: string
  /** Ticked for a batch. */
  check?: boolean
}
