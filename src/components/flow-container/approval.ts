import { reactive } from 'vue'
import { closePage, isOnTop, navigateTo, notify, saidOf, toast, usePage } from '@/runtime'
import { whileDeciding } from '@/store/flow'
import { confirmSync } from '@/utils/common'
import { handled } from '@/utils/handled'
import { isOn } from '@/utils/replies'
import { api, request } from '@/utils/request'
import type { ApproveButton, ButtonFlags } from './buttons'

export interface ApprovalRecord {
  fnodename: string
  foperateid: string
  foperatename: string
  headimg?: string
  /** "1": the person's page stays closed. */
  isView?: string
  logtypename: string
  foperatedatetime: string
  fremark?: string
  attachsDetail?: { id: string; objname: string; downloadurl: string }[]
}
interface Opinion {
  id: string
  objvalue: string
}
/** Names what is approved: a request by `requestid`, `workflowid` and `layoutid`. */
export type ApproveParams = Record<string, string>

type Approvals = { records: ApprovalRecord[] | null; collected?: boolean } & ButtonFlags
/** What the panel decides: a request of the workflows, or something of another system. */
export interface Decided {
  submit(opinion: string): Promise<boolean>
  /** What was decided so far; nothing when the server refuses. */
  load(params: ApproveParams): Promise<Approvals | undefined>
  /** Returns it, once the approver has confirmed that. */
  back(opinion: string): Promise<unknown>
  /** Of a request: asks whether it is the user's turn, where the records don't tell. */
  waits?(): Promise<boolean>
  /** Offered in place of the approver's own common opinions. */
  opinions?: Opinion[]
  /** How many of them show before they are unfolded. */
  alwaysShown?: number
}

const quiet = { showLoading: false }
const consent = '同意'

/** What the approval panel of one request knows and does. */
export function useApproval(
  params: ApproveParams,
  askReason: () => Promise<string | undefined>,
  { submit, load, back, waits, opinions }: Decided,
  isTurn: boolean,
) {
  const page = usePage()
  const { requestid = '' } = params
  const state = reactive({
    opinion: consent,
    opinions: [] as Opinion[],
    records: [] as ApprovalRecord[],
    status: 'loading' as 'loading' | 'ready' | 'failed',
    /** None until the server has answered, so that no button can be pressed by mistake. */
    flags: undefined as ButtonFlags | undefined,
    collected: false,
    busy: undefined as ApproveButton | undefined,
  })

  async function loadRecords() {
    state.status = 'loading'
    const approvals = await load(params).catch(() => undefined)
    // Which buttons another system has is known only from its answer.
    if (!approvals && !waits) return void (state.status = 'failed')
    if (!approvals) return void Object.assign(state, { flags: state.flags ?? (await likelyFlags()), status: 'failed' })
    const { records, collected, ...flags } = approvals
    Object.assign(state, { records: records ?? [], collected: isOn(collected), flags, status: 'ready' })
  }
  /** Without the server's flags, whoever has the turn may decide: it still refuses what may not be done. Deleting is not offered on a guess. */
  async function likelyFlags(): Promise<ButtonFlags> {
    const flag = isTurn && (await waits!().catch(() => true)) ? '1' : '0'
    return { showSubmitBtnFlag: flag, showBackBtnFlag: flag, showDeleteBtnFlag: '0' }
  }
  async function loadOpinions() {
    if (opinions) return void (state.opinions = opinions)
    const reply = await request<Opinion[]>(api.personalsignatureInfo, {}, { ...quiet, method: 'GET' }).catch(() => undefined)
    if (reply?.code === 200) state.opinions = reply.data ?? []
  }

  const say = (message: string) => toast(saidOf(page, message))
  const call = async (path: string, body: object) =>
    (await request(path, { ...params, ...body }, { say }).catch(() => undefined))?.code === 200

  const actions: Record<ApproveButton, () => Promise<unknown>> = {
    submit: () => submit(state.opinion),
    async back() {
      // The words that stood in the box by themselves are no reason to return a request.
      const written = ![consent, ''].includes(state.opinion.trim())
      const opinion = written ? (await confirmSync('确认退回?')) && state.opinion : await askReason()
      if (opinion) await back(opinion)
    },
    async delete() {
      if (!(await confirmSync('确认删除?'))) return
      if (!(await whileDeciding([{ requestid, requestname: page.title }], call(api.deleteFlow, {}), '删除'))) return
      handled(requestid, 'deleteFlow', isOnTop(page) ? '' : page.title)
      closePage(page)
    },
    async collect() {
      if (!(await call(api.collectFlow, { operatetype: state.collected ? 'D' : 'A' }))) return
      state.collected = !state.collected
      notify('requestCollected', { requestid, collected: state.collected })
      toast(state.collected ? '收藏成功' : '已取消收藏')
    },
    forward: () => navigateTo(`/pages/mailList/personnelList?${new URLSearchParams({ type: 'transmit', requestid })}`),
  }

  /** One action at a time. */
  async function act(button: ApproveButton) {
    if (state.busy) return
    state.busy = button
    try {
      await actions[button]()
    } finally {
      state.busy = undefined
    }
  }
  return { state, act, loadRecords, loadOpinions }
}
