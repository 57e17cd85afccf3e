import { reactive } from 'vue'
import { closePage, navigateTo, notify, toast, usePage } from '@/runtime'
import { confirmSync } from '@/utils/common'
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
export interface Opinion {
  id: string
  objvalue: string
}
export interface ApproveParams {
  requestid: string
  workflowid: string
  layoutid: string
}

const quiet = { showLoading: false }

/** What the approval panel of one request knows and does. */
export function useApproval(params: ApproveParams, submit: (opinion: string) => Promise<boolean>) {
  const page = usePage()
  const state = reactive({
    opinion: '同意',
    opinions: [] as Opinion[],
    records: [] as ApprovalRecord[],
    status: 'loading' as 'loading' | 'ready' | 'failed',
    flags: {} as ButtonFlags,
    collected: false,
    busy: undefined as ApproveButton | undefined,
  })

  async function loadRecords() {
    state.status = 'loading'
    const reply = await request(api.getFlowApproveRecords, params, quiet).catch(() => undefined)
    if (reply?.code !== 200) return void (state.status = 'failed')
    const { records, collected, ...flags } = reply.data
    Object.assign(state, { records, collected: !!collected, flags, status: 'ready' })
  }
  async function loadOpinions() {
    const reply = await request<Opinion[]>(api.personalsignatureInfo, {}, { ...quiet, method: 'GET' }).catch(() => undefined)
    if (reply?.code === 200) state.opinions = reply.data
  }

  const call = async (path: string, body: object) => (await request(path, { ...params, ...body }).catch(() => undefined))?.code === 200
  function leave(type?: string) {
    notify('flowSubSuccess', { requestid: params.requestid, type })
    closePage(page)
  }

  const actions: Record<ApproveButton, () => Promise<unknown>> = {
    submit: () => submit(state.opinion),
    async back() {
      if ((await confirmSync('确认退回?')) && (await call(api.backFlow, { opinion: state.opinion }))) leave('backFlow')
    },
    async delete() {
      if ((await confirmSync('确认删除?')) && (await call(api.deleteFlow, {}))) leave('deleteFlow')
    },
    async collect() {
      if (!(await call(api.collectFlow, { operatetype: state.collected ? 'D' : 'A' }))) return
      state.collected = !state.collected
      toast(state.collected ? '收藏成功' : '已取消收藏')
    },
    forward: () => navigateTo(`/pages/mailList/personnelList?${new URLSearchParams({ type: 'transmit', requestid: params.requestid })}`),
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
