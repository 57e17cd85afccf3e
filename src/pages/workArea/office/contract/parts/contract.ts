import type { ApprovalRecord, ApproveParams, Decided } from '@/components/flow-container/approval'
import { loaded } from '@/components/loaded/loaded'
import { appConfig } from '@/config'
import { BOSS_HUMRES_ID } from '@/config/constants'
import { bossOpinion } from '@/config/office'
import { inShort } from '@/flow/opened/view'
import { closePage, isOnTop, notify, saidOf, toast, usePage } from '@/runtime'
import { whileDeciding } from '@/store/flow'
import { useUser } from '@/store/user'
import { alert } from '@/utils/common'
import { confirmHandled } from '@/utils/handled'
import { dataOf } from '@/utils/replies'
import { officeApi } from '@/utils/officeApi'
import { request, withdrawFailure } from '@/utils/request'
import { itemsToRead } from '../../parts/itemsToRead'

export const contractItems = itemsToRead(
  {
    constractName: '合同名称',
    constractNo: '合同编号',
    otherSidePerson: '对方单位名称',
    doman: '经手人',
    domanDept: '经手人部门',
    constractContent: '合同内容',
    constractMoney: '合同金额',
    relatioanApplyTitile: '关联审批单',
    contractAttach: '附件',
  },
  { constractContent: 'singleRow', contractAttach: 'uploadFile' },
)

const flags = {
  showBackBtnFlag: '1',
  showDeleteBtnFlag: '0',
  showSubmitBtnFlag: '1',
  showCollectBtnFlag: '0',
  showForwardBtnFlag: '0',
}
const decisions = { submit: '提交', backFlow: '退回' }

/** Pictures on the download server take the full width. */
const replaceHtmlImgPath = (markup?: string) => markup?.replaceAll('src="/', `style='width:100%' src="/`)

const getApproveNode = async (params: ApproveParams, say = toast) => {
  type Row = ApprovalRecord & { foperatedate: string }
  const { code, data } = await request<Row[]>(officeApi.getContractApproveRecordsById, params, { showLoading: false, say })
  if (code !== 200) return
  const records = (data ?? []).map(row => ({ ...row, foperatedatetime: row.foperatedate, fremark: replaceHtmlImgPath(row.fremark) }))
  return { records, ...flags }
}

async function getDetails(htcano: string) {
  const record = dataOf(await request<Record<string, string> & { constractName: string }>(officeApi.getContractDetailById, { htcano }))
  if (!record) throw new Error('no such contract')
  const { attach, attachDownloadUrl } = record
  // The contract system's files lie on the older office portal.
  const files = attachDownloadUrl ? [{ id: attach, name: attach, url: appConfig.veltomoaPath + attachDownloadUrl, readOnly: true }] : []
  return { ...record, contractAttach: files.map(({ name }) => name), contractAttachFileList: files }
}

const isOwn = ({ foperateid }: ApprovalRecord) => foperateid === useUser().userInfo.id
const signOf = ({ logtypename, foperatedatetime, fremark }: ApprovalRecord) => [logtypename, foperatedatetime, fremark].join('|')

/** One contract of the contract system, as the approval panel decides it. */
export function useContract(htcano: string) {
  const page = usePage()
  const details = loaded(() => getDetails(htcano))
  const nameOf = () => details.value?.constractName || '合同'
  const say = (message: string) => toast(saidOf(page, message, nameOf()))

  /** The user's own records when the page first had them: what has come since tells what became of his decision. */
  let known: ApprovalRecord[] | undefined
  async function load(params: ApproveParams) {
    const approvals = await getApproveNode(params)
    if (approvals) known ??= approvals.records?.filter(isOwn) ?? []
    return approvals
  }
  async function ownSince(): Promise<ApprovalRecord[] | undefined> {
    const records = (await getApproveNode({ htcano }, say).catch(() => undefined))?.records
    return records?.filter(record => isOwn(record) && !known?.some(other => signOf(other) === signOf(record)))
  }

  /** Decisions without an answer: a slow server may still take one of them, and then no other. */
  const unanswered: string[] = []
  /** True when the answer says that it took this decision. Of every other one the user is told what is on record. */
  async function send(handle: keyof typeof decisions, remark: string) {
    const decision = `${handle} ${remark}`
    // After a decision at his desk, the server may take this for its repeat, and drop the words.
    const isFirst = !(known && (await ownSince())?.length)
    const reply = await request(officeApi.saveLeaderApprove, { htcano, remark, type: decisions[handle] }, { say }).catch(() => undefined)
    const isTaken = reply?.code === 200
    const isSure = isTaken && isFirst && unanswered.every(other => other === decision)
    if (isSure) confirmHandled(handle, isOnTop(page) ? '' : nameOf())
    else {
      if (!reply) unanswered.push(decision)
      const records = await ownSince()
      if (!isTaken && !(known && records?.length)) return false
      withdrawFailure()
      const words = records?.map(
        ({ foperatename, logtypename, fremark }) => `${[foperatename, logtypename].filter(Boolean).join(' ')}：${inShort(fremark)}`,
      )
      const message = words?.length ? ['该合同已经办理：', ...words].join('\n') : '该合同已经办理，办理结果请在合同系统中查看'
      void alert(saidOf(page, message, nameOf()))
    }
    notify('contractSub', { requestid: htcano })
    closePage(page)
    return isSure
  }
  function decide(handle: keyof typeof decisions, remark: string) {
    return whileDeciding([{ requestid: htcano, requestname: nameOf() }], send(handle, remark), handle === 'backFlow' ? '退回' : undefined)
  }

  async function submit(opinion: string) {
    if (details.value) return decide('submit', opinion)
    toast('合同内容尚未加载，不能提交')
    return false
  }

  const decided: Decided = {
    submit,
    load,
    back: opinion => decide('backFlow', opinion),
    opinions: useUser().userInfo.id === BOSS_HUMRES_ID ? bossOpinion : undefined,
    alwaysShown: 7,
  }
  return { approveParams: { htcano }, details, decided }
}
