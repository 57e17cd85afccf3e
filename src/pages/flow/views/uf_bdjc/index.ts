import { beside, defineForm, field, fillFrom, given, onAnyFailure, type PageOf } from '@/flow'
import { formatDate } from '@/utils/dates'
import type * as lookups from './lookups.server'

const completed = '8a8ad094543cce3201544b2fa8560755'
const needless = '8a8ad094543cce3201544b2fa8560756'

const inspection = defineForm('uf_bdjc', {
  point: field.record('检查点'),
  biaozhun: field.longText('检查标准', { saved: false }),
  wenti: field.longText('问题', { saved: false }),
  jjcs: field.longText('解决措施', { saved: false }),
  checkphoto: field.files('检查照片'),
  jczp: field.richText('现场情况', { saved: false }),
  result: field.select('整改结果', beside(completed)),
  describe: field.longText('整改说明'),
  resultPhonto: field.files('整改照片'),
  resulttime: field.text('整改时间'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof inspection>

/** Markup gets the download server put in front of this path when it is shown. */
const download = '/ServiceAction/com.veltom.document.file.FileDownload?attachid='

const showPhoto =
  (caption = '') =>
  ({ formData }: Page) => {
    const id = encodeURIComponent(formData.checkphoto).replaceAll("'", '%27')
    formData.jczp = caption + (id && `<img src='${download}${id}' width="128" height="128" id="ext-gen126">`)
  }

const describePoint = fillFrom(
  ({ formData, find }: Page) => onAnyFailure(find.inspectionPoint(formData.point), undefined),
  ['biaozhun', 'wenti', 'jjcs'],
)

function checkRectification({ formData, refuseIf }: Page) {
  refuseIf(formData.result === needless && !formData.describe, '无需整改请填写整改说明')
  refuseIf(formData.result === completed && !formData.resultPhonto, '整改完毕请上传整改照片!')
}

function stampResult({ formData }: Page) {
  formData.resulttime = formatDate(new Date(), 'yyyy-M-d h:m:s')
}

/** A finding at an inspection point, and how it was put right. */
export default inspection.workflow('8a8ad0945334e792015398730b246660', '布点检查', {
  '*': { hide: ['checkphoto'], doAfterGetData: describePoint },
  '8a8ad0945334e79201539d693fa071e5': {
    edit: ['result', 'describe', 'resultPhonto'],
    watchers: { checkphoto: showPhoto('检查照片') },
    submitBefore: [given('result', '请填写整改结果!'), checkRectification, stampResult],
  },
  'read-finding': { task: '查看检查结果和照片', watchers: { checkphoto: showPhoto() } },
})
