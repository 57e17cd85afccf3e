import { currentReviewer, defineForm, field, onAnyFailure, type PageOf, type Rule } from '@/flow'
import type * as lookups from './lookups.server'

const publishing = defineForm('uf_at_docflow', {
  doccont: field.record('文档'),
  doccategory: field.record('文档目录'),
  docstate: field.text('文档状态', { saved: false }),
  docstatetext: field.text('文档状态', { saved: false }),
  olddocname: field.text('原文档名称'),
  wdnr: field.richText('文档内容', { saved: false }),
  wdfj: field.files('文档附件', { saved: false }),
  curauditor: field.person('当前审核人'),
  highlevel: field.integer('上级安全级别'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof publishing>

/** Documents of this category take the place of an earlier one. */
const replacing = '8a8ad0a039dd71b00139e6bd724a3a23'

const stateInWords =
  (key: 'docstate' | 'docstatetext') =>
  ({ formData, originalFormData }: Page) => {
    formData[key] = originalFormData.docstate === '1' ? '发布' : '草稿'
  }

const showEarlierName = ({ formData, show }: Page) => show('olddocname', formData.doccategory === replacing)

async function showBody({ formData, find, show }: Page) {
  const [body] = await onAnyFailure(find.documentBody(formData.doccont), [])
  if (body) formData.wdnr = body.wdnr
  show('wdnr', !!formData.wdnr)
}

async function listAttachments({ formData, find, call, requestid }: Page) {
  const attachids = (await onAnyFailure(find.documentAttachments(), [])).map(({ attachid }) => attachid)
  if (!attachids.length) return
  type Files = { data?: { id: string; objname: string; downloadurl: string }[] }
  const { data } = await onAnyFailure(call<Files>('getAttachByIds', { attachids, requestid }), {})
  const files = (data ?? []).map(({ id, objname, downloadurl }) => ({ id, name: objname, url: downloadurl, readOnly: true }))
  formData.wdfj = attachids.join()
  formData.wdfjFileList = attachids.flatMap(id => files.find(file => file.id === id) ?? [])
}

const reviewing: Rule<Page>[] = [showEarlierName, currentReviewer('curauditor', 'highlevel', 'higherLevelM2'), showBody, listAttachments]

const workflows = [
  '8a8ad0204f4fbc7b014f6249b8b364cc',
  '8a8ad02056db88a80156e328eaa04198',
  '8a8ad09442bc80700142c197d2f65cd1',
  '8a8ad094476c992e0147714c0b9000f9',
  '8a8ad0944a9e9c72014ac809a38d3d60',
  '8a8ad0a039e82acc013a06f42d24374b',
  '8a8ad0a039e82acc013a3dee254847f2',
  '8a8ad0a039e82acc013a3e8645604967',
  '8a8ad0a03a3f93c8013a3fb7750000bf',
  '8a8ad0a03ed06113013ed0900b9a018e',
  '8a8ad0a03f14d798013f1767369b3484',
  '8a8ad0a03f5fae59013f6a9d6b9c1fc1',
  '8a8ad0c35c15b988015c1980f0250fa5',
  '8a8ad0de60b0262b0160fd7f6bc61180',
  '8a8ad0f851ebeb0c015238e7f52b74ef',
  '8a8ad0f851ebeb0c0152498a5dac1af8',
]
for (const id of workflows) publishing.workflow(id, '文档发布')

/** Takes a document of the document store through its approval. */
export default publishing.layouts({
  '8a8ad0a0390e430401392d5bc1f329a2': { hide: ['docstatetext', 'highlevel'], doAfterGetData: [stateInWords('docstate'), ...reviewing] },
  '8a8ace5885955e7d0185956b784f0c89': { hide: ['docstate', 'highlevel'], doAfterGetData: [stateInWords('docstatetext'), ...reviewing] },
  '8a8ad0a0390e430401392d5bf56729b6': {
    show: ['doccont', 'docstate', 'wdnr', 'wdfj'],
    doAfterGetData: [stateInWords('docstate'), showBody, listAttachments],
  },
})
