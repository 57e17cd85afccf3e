import { computed, reactive, ref, watch } from 'vue'
import { paginator } from '@/components/paged-list/paginator'
import { flowTypeCfg } from '@/config/requests'
import { stillWait } from '@/flow/sending/waiting'
import { dialog, notify, onNotice, onUnload, toast } from '@/runtime'
import { type FlowType, useFlow, whileDeciding } from '@/store/flow'
import { confirmHandled } from '@/utils/handled'
import { api, request } from '@/utils/request'
import { requestFilters } from './filters'
import { dataOf, type RequestRow, rowsOf } from '@/utils/replies'

export interface RequestsOf {
  type: FlowType
  /** Only requests of these workflows. */
  workflowids?: string[]
}
type Check = { allowflag: string; requestid?: string }
const opinion = '同意'
const settleTime = 600

/** The user's requests of one type, with everything that can be done to them from their list. */
export function requests({ type, workflowids }: RequestsOf) {
  const todo = type === '1'
  let requestname = ''
  const list = paginator<RequestRow>(load, { key: row => row.requestid, size: 15 })
  const filters = requestFilters(() => void list.reset(), workflowids)

  async function load(current: number, size: number) {
    const question = { current, size, requestname, workflowids, ...filters.chosen }
    const rows = rowsOf<RequestRow>(await request(api[flowTypeCfg[type].api], question, { showLoading: false }))
    // The rows need not wait for it: until it answers they can be opened, not submitted.
    if (todo && rows.length) void getCanSubmitState([...rows]).catch(() => {})
    return rows
  }
  async function getCanSubmitState(rows: RequestRow[]) {
    const asked = rows.map(({ currentnode: nodeid, requestid, workflowid }) => ({ nodeid, requestid, workflowid }))
    const checks = dataOf(await request<{ list: Check[] }>(api.slideSubmitCheck, { list: asked }, { showLoading: false }))?.list ?? []
    // Only its place tells which request a flag is for: out of step, it would let another one pass unseen.
    const inStep = checks.length === rows.length && checks.every(({ requestid }, n) => !requestid || requestid === rows[n]!.requestid)
    if (inStep) rows.forEach((row, n) => (reactive(row).allowflag = checks[n]!.allowflag))
  }
  function searchList(word: string) {
    requestname = word
    void list.reset()
  }
  if (todo) void filters.load().catch(() => {})

  let changed = false
  let left = false
  /** Something was handled: the rows of it are gone from the server's list. */
  function recount() {
    changed = true
    if (!todo) return
    // The answer to a swipe may come when the home page has counted already.
    if (left) notify('refreshFlowCount')
    else void filters.load().catch(() => {})
  }
  onNotice('flowSubSuccess', ({ requestid }) => {
    if (left) return
    // Other lists may go on to hold what was handled, such as one's own requests.
    if (todo && list.rows.some(row => row.requestid === requestid)) list.remove(requestid)
    else void list.refresh()
    recount()
  })
  onUnload(() => {
    left = true
    if (todo && changed) notify('refreshFlowCount')
  })

  const submission = ({ currentnode: currentNode, requestid, workflowid }: RequestRow) => ({
    currentNode,
    opinion,
    requestid,
    workflowid,
    type: '1',
  })
  const readList = async (question: object) =>
    dataOf(await request<RequestRow[]>(api.getApprovalTodoList, question, { showLoading: false }))
  const { deciding } = useFlow()
  /** Without opening it, and unless that is being done from its page. */
  const maySubmit = ({ allowflag, requestid }: RequestRow) => allowflag === '1' && !deciding.has(requestid)
  /**
   * Submits these; true when all have left him. Without an answer, or when others were quicker, the to-do list tells only that a request has
   * gone, not by what.
   */
  async function submit(path: string, body: object, rows: RequestRow[]): Promise<boolean> {
    const code = await request(path, body).then(
      reply => reply.code,
      () => undefined,
    )
    const waiting = code === 200 ? [] : await stillWait(rows, readList).catch(() => rows.map(() => true))
    const gone = rows.filter((_, n) => !waiting[n])
    const done = gone.length === rows.length
    list.remove(...gone.map(({ requestid }) => requestid))
    if (gone.length) recount()
    if (code === 200) confirmHandled()
    else if (gone.length) void dialog({ message: '以下流程已不在您的待办中：', entries: gone.map(({ requestname }) => requestname) })
    // What may be submitted unopened can have changed, too.
    if (!done) void getCanSubmitState(rows.filter(row => !gone.includes(row))).catch(() => {})
    return done
  }
  let submitting = false
  /** One call at a time. */
  async function send(path: string, body: object, rows: RequestRow[]): Promise<boolean> {
    if (submitting) return false
    submitting = true
    try {
      return await whileDeciding(rows, submit(path, body, rows))
    } finally {
      // A double tap must not reach the row that moves up under the finger.
      setTimeout(() => (submitting = false), settleTime)
    }
  }
  async function slideClick(row: RequestRow) {
    if (maySubmit(row)) await send(api.submitWorkflow, submission(row), [row])
  }

  const isBatchSub = ref(false)
  // A tick that was left behind further down would submit a request unseen.
  watch(isBatchSub, () => list.rows.forEach(row => (row.check = false)))
  const open = computed(() => list.rows.filter(maySubmit))
  const allCheck = computed({
    get: () => open.value.length > 0 && open.value.every(({ check }) => check),
    set: check => open.value.forEach(row => (row.check = check)),
  })
  async function batchSub() {
    // What goes is what the question listed.
    const ticked = open.value.filter(({ check }) => check)
    const entries = ticked.map(({ requestname }) => requestname)
    if (!(await dialog({ message: '确定要批量提交以下流程？', entries, cancel: true }))) return
    if (!ticked.length) return toast('请至少勾选一条流程')
    const submitWorkflowList = ticked.map(row => ({ ...submission(row), postsetid: row.postsetid }))
    if (!(await send(api.submitWorkflowBatch, { submitWorkflowList }, ticked))) return
    isBatchSub.value = false
    await list.reset()
  }

  return { list, filters, searchList, deciding, maySubmit, slideClick, isBatchSub, allCheck, batchSub }
}
