import type { ApprovalRecord, Decided } from '@/components/flow-container/approval'
import { loaded } from '@/components/loaded/loaded'
import { appConfig } from '@/config'
import { BOSS_HUMRES_ID } from '@/config/constants'
import { bossOpinion } from '@/config/office'
import { closePage, notify, toast, usePage } from '@/runtime'
import { useUser } from '@/store/user'
import { confirmHandled } from '@/utils/handled'
import { dataOf } from '@/utils/replies'
import { officeApi } from '@/utils/officeApi'
import { request } from '@/utils/request'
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

const getApproveNode: Decided['load'] = async params => {
  type Row = ApprovalRecord & { foperatedate: string }
  const { code, data } = await request<Row[]>(officeApi.getContractApproveRecordsById, params, { showLoading: false })
  if (code !== 200) return
  const records = (data ?? []).map(row => ({ ...row, foperatedatetime: row.foperatedate, fremark: replaceHtmlImgPath(row.fremark) }))
  return { records, ...flags }
}

async function getDetails(htcano: string) {
  const record = dataOf(await request<Record<string, string>>(officeApi.getContractDetailById, { htcano }))
  if (!record) throw new Error('no such contract')
  const { attach, attachDownloadUrl } = record
  // The contract system's files lie on the older office portal.
  const files = attachDownloadUrl ? [{ id: attach, name: attach, url: appConfig.veltomoaPath + attachDownloadUrl, readOnly: true }] : []
  return { ...record, contractAttach: files.map(({ name }) => name), contractAttachFileList: files }
}

/** One contract of the contract system, as the approval panel decides it. */
export function useContract(htcano: string) {
  const page = usePage()
  const details = loaded(() => getDetails(htcano))

  async function decide(handle: keyof typeof decisions, remark: string) {
    const reply = await request(officeApi.saveLeaderApprove, { htcano, remark, type: decisions[handle] }).catch(() => undefined)
    if (reply?.code !== 200) return false
    confirmHandled(handle)
    notify('contractSub', { requestid: htcano })
    closePage(page)
    return true
  }

  async function submit(opinion: string) {
    if (details.value) return decide('submit', opinion)
    toast('合同内容尚未加载，不能提交')
    return false
  }

  const decided: Decided = {
    submit,
    load: getApproveNode,
    back: opinion => decide('backFlow', opinion),
    opinions: useUser().userInfo.id === BOSS_HUMRES_ID ? bossOpinion : undefined,
    alwaysShown: 7,
  }
  return { approveParams: { htcano }, details, decided }
}
