import { ref } from 'vue'
import { appConfig } from '@/config'
import { navigateTo, NoPage, toast, topPage, wishPage } from '@/runtime'
import { searchOf } from '@/runtime/stack'
import { useApp } from '@/store/app'
import { type FlowType, useFlow } from '@/store/flow'
import { useUser } from '@/store/user'
import { aesEncrypt, setPrivateKey } from '@/utils/cipher'
import { api, request } from '@/utils/request'
import { openWebPage } from '@/utils/webPage'
import { askForLayout, type FormLayout } from './layout'
import type { RequestRow } from '@/utils/replies'

const settleTime = 1200
const readTime = 500

/** Whether the user still waits on the page where he tapped. */
function waiting() {
  const page = topPage()
  return () => topPage() === page
}

const openMissing = (title: string, gototype?: string) =>
  navigateTo(`/pages/flow/flowNotFindPage?${searchOf({ ...(gototype && { gototype }), title })}`)

function openForm({ formpath, requestid, formlayoutid }: FormLayout, row: RequestRow) {
  const { currentnode, requestname, isshield } = row
  const query = searchOf({ requestid, currentnode, isshield })
  useFlow().place = { requestid, currentnode, layoutid: formlayoutid, requestname }
  return navigateTo(`${formpath}?${query}`).catch(fault => {
    if (fault instanceof NoPage) return openMissing(row.workflowname || row.requestname)
  })
}

/** The portal reads the parts as they stand, the form's own parameters among them. */
function openWebForm({ formpath }: FormLayout, { requestid, workflowname }: RequestRow, type: FlowType) {
  const { veltomoaPath, appId } = appConfig
  const user = setPrivateKey(useUser().userInfo.id ?? '')
  const { appactive = '' } = useApp().globalCfg
  const url =
    `${veltomoaPath}/x5/UI2/v_/portal/vlt-m/indexForUni2Task.w?device=m&appid=${appId}&humresId=${user}&appactive=${appactive}` +
    `&v=${Date.now()}&url=${formpath}&isNotify=true&isdb=${type}&processId=${requestid}`
  return openWebPage(url, { hideTitle: '1', name: workflowname }, requestid)
}

async function openBpmTask(row: RequestRow) {
  const app = useApp()
  const waits = wishPage()
  const { bpmHost, bpmKey } = app.globalCfg.bpmKey ? app.globalCfg : await app.getGlobalConfig()
  if (!waits()) return
  if (!bpmHost || !bpmKey) return toast('暂时无法打开该流程，请稍后再试')
  const bnsToken = aesEncrypt(JSON.stringify({ account: useUser().userInfo.loginName, timestamp: Date.now() }), bpmKey)
  const { status, ownerId, assigneeId, isbpmtask, procInstId, isRead, nodeId } = row
  const query = searchOf({
    fromType: 'todoList',
    type: 'm',
    status,
    ownerId,
    assigneeId,
    isBpmTask: isbpmtask,
    procInstId,
    id: row.requestid,
    isRead,
    nodeId,
    bnsToken,
  })
  const settings = { hideMore: '1', hideTitle: '1', name: row.workflowname, isBPM: '1' } as const
  return openWebPage(`${bpmHost}/mobile/transitPage?${query}`, settings, row.requestid)
}

async function setReaded(row: RequestRow) {
  if (row.isreceived === '1') return
  const { requestid, workflowid } = row
  const { code } = await request(api.setTodoRecordRead, { requestid, workflowid }, { showLoading: false, quiet: true })
  if (code === 200) setTimeout(() => (row.isreceived = '1'), readTime)
}

/** Opens the requests of a list, one at a time. */
export function requestOpener(type: FlowType) {
  /** The id of the request whose page is on its way. */
  const opening = ref<string>()
  let busy = false

  async function openPage(row: RequestRow) {
    if (row.bpmsource === 'ht') return openBpmTask(row)
    const waits = wishPage()
    const { code, data, msg } = await askForLayout(type, row)
    if (code !== 200 || !waits()) return
    if (!data?.gototype) return toast(msg || '该流程暂时无法打开')
    if (data.gototype !== '1' && data.gototype !== '2') return openMissing(row.workflowname, data.gototype)
    void setReaded(row).catch(() => {})
    useFlow().flowType = type
    return data.gototype === '1' ? openForm(data, row) : openWebForm(data, row, type)
  }

  async function open(row: RequestRow) {
    if (busy) return
    busy = true
    opening.value = row.requestid
    useFlow().curHandleFlow = row.requestid
    const stayed = waiting()
    try {
      await openPage(row)
    } finally {
      opening.value = undefined
      // Where nothing opened, the next tap is meant.
      setTimeout(() => (busy = false), row.bpmsource === 'ht' || stayed() ? 0 : settleTime)
    }
  }
  return { opening, open }
}
