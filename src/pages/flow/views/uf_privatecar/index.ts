import { defineForm, field, keysOf, onAnyFailure, type PageOf } from '@/flow'

const application = {
  processno: field.text('单号'),
  title: field.text('标题'),
  dzqzqk: field.longText('电子签章情况', { saved: false }),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  attachcenter: field.centre('所属中心'),
  applydept: field.department('申请部门'),
  attachregion: field.department('所属区域'),
  mainstation: field.text('岗位'),
  idcard: field.text('身份证号码'),
  carnumber: field.text('车牌号码'),
  cartype: field.text('车型'),
  buycardate: field.date('购车日期'),
  exhaust: field.text('排量'),
  oilwear: field.text('油耗'),
  enginenum: field.text('发动机号'),
  driverlicense: field.text('驾驶证号'),
  driveid: field.text('行驶证号'),
  remark: field.longText('备注'),
  attach: field.files('附件'),
}
const agreement = {
  companyid1: field.select('甲方'),
  partyb1: field.person('乙方'),
  companyid2: field.select('甲方（盖章）'),
  partyb2: field.person('乙方（签字）'),
  agreedatea: field.date('甲方签署日期'),
  agreedatb: field.date('乙方签署日期'),
  isagree: field.select('是否同意协议'),
}
const privateCar = defineForm('uf_privatecar', { ...application, ...agreement }).outline()
type Page = PageOf<typeof privateCar>

/** An address with the parameter `flag` opens the agreement in place of the application; whoever has to decide sees both. */
async function showAndHide({ query, show, waits }: Page) {
  const asAgreement = Object.keys(query).some(name => name.toLowerCase() === 'flag')
  show(keysOf(agreement), asAgreement)
  show(keysOf(application), !asAgreement || (await waits()))
}

/** The agreement is signed under the request's number. */
const signingOf = async ({ formData: { processno }, find }: Page) => (processno ? (await find.signature(processno))[0] : undefined)

async function tellSigning(page: Page) {
  const signing = await onAnyFailure(signingOf(page), undefined)
  const state = signing?.isfinish === '1' ? '并且已完成签署。' : '但目前尚未完成签署，请确认完成后再提交！'
  page.formData.dzqzqk = signing ? `本单有使用电子签章，${state}` : ''
}

async function requireSigned(page: Page) {
  const signing = await signingOf(page)
  page.refuseIf(!signing, '正在为您生成签章短信，请稍后按短信链接完成签署后再提交!')
  page.refuseIf(signing?.isfinish !== '1', '您还未完成电子签章，请按短信链接完成签署后再提交!')
}

/** Lets an employee drive his own car on business, under an agreement that he signs electronically. */
export default privateCar.workflow('8a8ad094449b41570144ab18a67033ad', '私车公用申请', {
  '*': { doAfterGetData: [showAndHide, tellSigning] },
  any: {},
  'signing-check': { task: '提交前检查是否已签章', submitBefore: requireSigned },
})
