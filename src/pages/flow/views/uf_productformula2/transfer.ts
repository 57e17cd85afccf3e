import { onAnyFailure, onRefusalOnly, pick } from '@/flow'
import { invokeService } from '../shared/production'
import type { Page } from './fields'

const succeeded = 'S'
const hasArrived = ({ issuccess }: { issuccess: string }) => issuccess === succeeded

/** Has the edition text updated in SAP, and shows the results and versions that the server then holds. */
export async function synchronise({ find, call, toast, rows, fill, requestid }: Page) {
  const headers = await onAnyFailure(find.headers(), undefined)
  const lines = await onAnyFailure(find.lineResults(), undefined)
  if (headers?.every(hasArrived) && lines?.every(hasArrived)) toast('同步成功，不可退回，请提交流程，谢谢')

  const reply = await onRefusalOnly(invokeService(call, 'SAPTestFormulaService', 'updateEditionTxt', [requestid]), undefined)
  if (reply && !reply.data) toast('同步成功，不可退回，请提交流程')

  // A result that it leaves out is empty by now.
  const newHeaders = await onAnyFailure(find.headers(), [])
  for (const row of rows('uf_factorybom')) {
    const header = newHeaders.find(({ id }) => id === row.id)
    if (header) fill(pick(header, 'issuccess', 'version', 'issuccess1', 'version1'), row)
  }
  const newLines = await onAnyFailure(find.lines(), [])
  for (const row of rows('uf_sformula')) {
    const line = newLines.find(({ id }) => id === row.id)
    if (line) fill(pick(line, 'issuccess', 'sversion'), row)
  }
}

/** A header's first transfer is due with a related request, its second with a second material. */
export async function checkTransfers({ formData, find, refuseIf }: Page) {
  const headers = await find.headers()
  const lines = await find.lineResults()
  const isMissing = headers.some(
    header => (formData.relateflow && !hasArrived(header)) || (formData.materialcode1 && header.issuccess1 !== succeeded),
  )
  refuseIf(isMissing || !lines.every(hasArrived), '尚未全部同步成功，请处理后再提交流程，谢谢')
}
