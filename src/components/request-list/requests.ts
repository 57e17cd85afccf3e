import { computed, reactive, ref, watch } from 'vue'
import { paginator } from '@/components/paged-list/paginator'
import { flowTypeCfg } from '@/config/requests'
import { stillWait } from '@/flow/sending/waiting'
import { dialog, isOnTop, notify, onNotice, onUnload, toast, usePage } from '@/runtime'
import { type FlowType, useFlow, whileDeciding } from '@/store/flow'
import { confirmHandled } from '@/utils/handled'
import { api, request, unsuccessful } from '@/utils/request'
import { requestFilters } from './filters'
import { dataOf, type RequestRow, rowsOf } from '@/utils/replies'

export interface RequestsOf {
  type: FlowType
  /** Only requests of these workflows. */
  workflowids?: string[]
}
type Check = { allowflag: string; requestid?: string }
const opinion = '同意'

/** The user's requests of one type, with everything that can be done to them from their list. */
export function requests({ type, workflowids }: RequestsOf) {
  const page = usePage()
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
  async function getCanSubmitState(rows: RequestRow[], say = toast) {
    const asked = rows.map(({ currentnode: nodeid, requestid, workflowid }) => ({ nodeid, requestid, workflowid }))
    const checks = dataOf(await request<{ list: Check[] }>(api.slideSubmitCheck, { list: asked }, { showLoading: false, say }))?.list ?? []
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
  /** For what is read after a submission: he is told of that. */
  const unsaid = () => () => {}
  const readList = async (question: object) =>
    dataOf(await request<RequestRow[]>(api.getApprovalTodoList, question, { showLoading: false, say: unsaid }))
  const { deciding } = useFlow()
  /** Without opening it, and unless that is being done from its page. */
  const maySubmit = ({ allowflag, requestid }: RequestRow) => allowflag === '1' && !deciding.has(requestid)
  /**
   * Submits these; true when all have left him. Without an answer, or when others were quicker, the to-do list tells only that a request has
   * gone, not by what.
   */
  async function submit(path: string, body: object, rows: RequestRow[]): Promise<boolean> {
    // By the time that he reads of them, he may have another one before him.
    const name = rows[0]!.requestname + (rows.length > 1 ? `等${rows.length}条流程` : '')
    const tell = (became: string) => (reason: string) => {
      const message = `“${name}”${became}\n\n${reason}`
      if (isOnTop(page)) toast(message)
      else void dialog({ message })
      // It stays until it can have been read.
      return () => {}
    }
    const say = tell('的提交结果未能确认')
    const reply = await request(path, body, { showToast: false, say }).catch(() => undefined)
    const isDone = reply?.code === 200
    if (reply && !isDone) tell('未提交')(reply.msg || unsuccessful)
    const waiting = isDone ? [] : await stillWait(rows, readList).catch(() => rows.map(() => true))
    const gone = rows.filter((_, n) => !waiting[n])
    const done = gone.length === rows.length
    list.remove(...gone.map(({ requestid }) => requestid))
    if (gone.length) recount()
    if (isDone) confirmHandled('', name)
    else if (gone.length) void dialog({ message: '以下流程已不在您的待办中：', entries: gone.map(({ requestname }) => requestname) })
    // What may be submitted unopened can have changed, too.
    const kept = rows.filter(row => !gone.includes(row))
    if (!done) void getCanSubmitState(kept, unsaid).catch(() => {})
    return done
  }
  async function slideClick(row: RequestRow) {
    if (maySubmit(row)) await whileDeciding([row], submit(api.submitWorkflow, submission(row), [row]))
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
    const listed = open.value.filter(({ check }) => check)
    const entries = listed.map(({ requestname }) => requestname)
    if (!(await dialog({ message: '确定要批量提交以下流程？', entries, cancel: true }))) return
    const ticked = listed.filter(maySubmit)
    if (!ticked.length) return toast('请至少勾选一条流程')
    const submitWorkflowList = ticked.map(row => ({ ...submission(row), postsetid: row.postsetid }))
    if (!(await whileDeciding(ticked, submit(api.submitWorkflowBatch, { submitWorkflowList }, ticked)))) return
    isBatchSub.value = false
    await list.reset()
  }

  return { list, filters, searchList, deciding, maySubmit, slideClick, isBatchSub, allCheck, batchSub }
}
