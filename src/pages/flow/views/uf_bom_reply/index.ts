import { fillAnew, onAnyFailure, refuseAnswers, showWhen, stampTime } from '@/flow'
import { invokeService } from '../shared/production'
import { finishedProduct, maintained, notMaintained, notPaint, type Page, reply, taxClasses } from './fields'

const productFields = ['cpsyb', 'cpjl', 'cpzj', 'hbbz', 'cpdc', 'cpjz', 'tgcl', 'cpgxtz', 'sfgxcp'] as const

/** A material that the library or another request holds already is not made a second time. */
async function checkRepeat({ formData, requestid, keep, call, refuseIf }: Page) {
  keep(() => (formData.storeid = formData.storeid.replaceAll('#', '＃')))
  const values = [formData.bomtype, formData.storeid, formData.prodstyle, formData.colorid, requestid]
  // The service splits its values at ";;", of which a last ";" would become the first half.
  refuseIf(
    values.some(value => /;;|;$/.test(value)),
    '存货代码、产品规格、调色号不能含有“;;”或以“;”结尾，请退回流程',
  )
  const result = String((await invokeService(call, 'SAPSyncService', 'checkRepeat', values)).data)
  refuseIf(result === '1', '物料信息库中有重复数据,请退回流程')
  refuseIf(result === '2', '申请单中有重复数据，请退回流程')
  formData.haszbcp = result === '3' ? '1' : '0'
}

/** The VOC class of a paint fixes its tax class; any other leaves that to the approver. */
function watchVoc({ formData, edit, fill, clear }: Page) {
  const taxClass = taxClasses.find(({ voc }) => voc === formData.voc)
  edit('istax', !taxClass)
  if (taxClass) fill({ istax: taxClass.id, istax_name: taxClass.name })
  else clear(['istax', 'istaxtext'])
}

/** Describes the chosen tax class; what is not paint may have none of A to D. */
async function watchIstax({ formData, originalFormData: stored, value, clear, toast }: Page) {
  const { voc, istax } = formData
  if (voc === notPaint && taxClasses.some(({ id }) => id === istax)) {
    clear(['istax', 'istaxtext'])
    return toast('非涂料，消费税不可选择ABCD，请重新选择')
  }
  // Whatever becomes of the look-up, no class keeps the description of another.
  formData.istaxtext = istax === stored.istax ? stored.istaxtext : ''
  if (istax) formData.istaxtext = await onAnyFailure(value.optionDescription(istax), formData.istaxtext)
}

async function findMaterialCode(page: Page) {
  const { formData, find, toast } = page
  const stockCode = formData.storeid.split(/[（(]/)[0]!
  const asked = onAnyFailure(find.materialCode(stockCode, formData.prodstyle, formData.colorid), undefined)
  const found = await fillAnew(page, 'bomid', asked, formData)
  if (found?.length === 0) toast('根据存货代码+产品规格+调色号,未找到此物料')
}

/** Formula and routing are maintained after the material. */
const markMaintained = ({ fill }: Page) =>
  fill({
    materielifmaintain: maintained,
    materielifmaintain_name: '是',
    formulaifmaintain: notMaintained,
    formulaifmaintain_name: '否',
    routeifmaintain: notMaintained,
    routeifmaintain_name: '否',
  })

/** Answers the request for a new material and its bill of materials. */
export default reply.workflow('8a8ad0a03a61cdfe013a630fb45609e5', '物料及BOM回复', {
  '*': { hide: ['haszbcp'], doAfterGetData: showWhen('bomtype', finishedProduct, productFields) },
  // The product is classed for tax, and checked for a duplicate.
  '3e28992295d344dfb76a99df09ef9772': {
    edit: ['voc', 'istax', 'cpsyb!', 'cpjl!', 'cpzj!'],
    watchers: { voc: watchVoc, istax: watchIstax },
    submitBefore: checkRepeat,
  },
  '8a8acee27a9f784c017aa278c98b2521': { submitBefore: checkRepeat },
  // The material is maintained.
  '597724677aa947f6aae68ffa273cb8ef': { doAfterGetData: findMaterialCode, submitBefore: [markMaintained, stampTime('matsubmittime')] },
  // Waits for the product's estimate.
  a238b3071d12457ba7e73e480886deaf: { submitBefore: refuseAnswers({ estimateifmaintain: notMaintained }, '产品估算未维护,请先维护!') },
  '4977fb6d47b44d46b06446d9199cee40': {},
  '5b4b1730282a4713a74473845aea20e6': {},
  '8a8acee272502fbb017250d6034d4760': {},
  f59be2a67f1f4fdbbefec1352fda2028: {},
  fe6291becc2b4e3fb72a06c1876954da: {},
})
