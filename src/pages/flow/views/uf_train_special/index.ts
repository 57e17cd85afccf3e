import { defineForm, field, onAnyFailure, onRefusalOnly, type PageOf, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

const service = { cxr: field.person('参训人'), fwkssj: field.date('服务开始时间'), fwjssj: field.date('服务结束时间') }

const training = defineForm('uf_train_special', {
  iszzlppx: field.select('是否资质类培训'),
  isqzqzlpx: field.select('是否取证类培训'),
  isvlt: field.text('是否恒澜达大学组织'),
  trtype: field.select('培训类型'),
  ifrove: field.select('是否已审批'),
  relation: field.request('关联流程'),
  uf_uf_special_sub: field.table('参训人员', { ...service, fwq: field.text('服务期') }),
  uf_history_note: field.table('历史培训记录', { xh: field.text('序号'), ...service, xyq: field.text('协议期') }, { saved: false }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof training>

const showCertificate = showWhen('iszzlppx', '8a8acee27b3335fb017b334fb99b0b17', 'isqzqzlpx')

const approved = '8a8acee276d7c6330176dc218dca1ab4'
function showApproval({ formData, show, require }: Page) {
  const asked = formData.isvlt === '是'
  const related = asked && formData.ifrove === approved
  show(['trtype', 'ifrove'], asked)
  show('relation', related)
  require('relation', related)
}

/** The service periods that each trainee has from earlier trainings. Once the server is silent, nobody else is asked for. */
async function showHistory({ find, setRows }: Page) {
  const history = []
  for (const { cxr } of await onAnyFailure(find.trainees(), [])) {
    const unlessRefused = onRefusalOnly(find.earlierTrainings(cxr), [])
    const periods = await onAnyFailure(unlessRefused, undefined)
    if (!periods) break
    history.push(...periods)
  }
  const numbered = history.map((row, n) => ({ ...row, xh: String(n + 1) }))
  if (numbered.length) setRows('uf_history_note', numbered)
}

const hide = ['uf_history_note'] as const
const reading = { hide, doAfterGetData: [showCertificate, showApproval] }

/** A training for which the trainees promise to stay with the company for a time. */
export default training.workflow('8a8ad0a039765e1401398fdea4441f36', '专项培训').layouts({
  '8a8acee276d7c6330176dc2d8ea31e14': reading,
  '8a8acee276d7c6330176dc3138a51f62': { hide, edit: ['relation'], doAfterGetData: showApproval },
  '8a8acee276d7c6330176dc32fb571fb7': { ...reading, edit: ['relation'] },
  '8a8acee276d7c6330176dc36d68c2098': reading,
  '8a8acee276d7c6330176dc451bed2484': reading,
  '8a8acee27b723d1c017b7273fc071c18': { edit: ['relation'], doAfterGetData: [showCertificate, showApproval, showHistory] },
})
