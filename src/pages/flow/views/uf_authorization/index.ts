import { assumed, currentReviewer, defineForm, field, type Layout, onAnyFailure, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'
import { forAuthorised, forPayer, type Notice, whileSigning } from './notices'

const individual = '8a8ad0c360b022340160d9918acd4447'
const signedCode = '100000'

const letter = defineForm('uf_authorization', {
  ...assumed({ customer: field.customer('客户'), payer: field.text('实际付款人') }),
  flowno: field.text('单号'),
  usertype: field.select('实际付款人类型'),
  rtninfo: field.richText('签署提示', { saved: false }),
  pdffile: field.text('电子签署编号', { saved: false }),
  attch: field.files('授权书扫描件'),
  currentshr: field.person('当前审核人'),
  higherlevel2: field.integer('上级安全级别'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof letter>
type Signing = Record<'isfinish' | 'signid' | 'signrtncode' | 'persigncode', string>

/** The letter is signed under the request's number. */
const signingBy =
  (lookup: 'signature' | 'anySignature') =>
  async ({ formData: { flowno }, find }: Page): Promise<Signing | undefined> =>
    flowno ? (await find[lookup](flowno))[0] : undefined
const liveSigning = signingBy('signature')
const anySigning = signingBy('anySignature')

function sides(signing: Signing | undefined, payer: string) {
  const state = (code?: string) => (!signing ? '待签署' : code === signedCode ? '签署完成' : '未签署')
  return `客户方:${state(signing?.signrtncode)},${payer}:${state(signing?.persigncode)}`
}

/** The notice only informs: when no reply comes it stays as it was, and holds nothing up. */
function tellSigning({ opening, payer, company }: Notice, signingOf: typeof liveSigning, signid?: 'withId') {
  async function tell(page: Page) {
    if (page.formData.usertype !== individual) return page.fill({ rtninfo: company })
    const signing = await onRefusalOnly(signingOf(page), undefined)
    const finished = signing?.isfinish === '1'
    page.fill({ rtninfo: opening + (finished ? '完成.' : `未签章完成.${sides(signing, payer)}`) })
    if (finished && signid) page.fill({ pdffile: signing.signid })
  }
  return (page: Page) => onAnyFailure(tell(page), undefined)
}

const requireScan = ({ formData, require }: Page) => require('attch', formData.usertype !== individual)

async function requireSigned(page: Page) {
  if (page.formData.usertype !== individual) return
  const signing = await liveSigning(page)
  page.refuseIf(signing?.isfinish !== '1', `签章未完成,请确认后再提交!${sides(signing, whileSigning.payer)}`)
}

const signingNode = (signid?: 'withId'): Layout<typeof letter.fields, typeof lookups> => ({
  edit: ['attch'],
  doAfterGetData: [requireScan, tellSigning(whileSigning, liveSigning, signid)],
  submitBefore: requireSigned,
})
const tellsOfPayer = { doAfterGetData: tellSigning(forPayer, anySigning, 'withId') }
const tellsOfAuthorised = { doAfterGetData: tellSigning(forAuthorised, anySigning, 'withId') }
const withoutNotice = { hide: ['rtninfo', 'pdffile'] } as const

/** A customer's letter that lets somebody else pay for him: an individual signs it electronically, a company on paper. */
export default letter.workflow('8a8ad0205a4fc31d015a87e783c42565', '客户付款授权书', {
  '*': { hide: ['currentshr', 'higherlevel2'] },
  '8a8ad0205af03e28015af37c8c8b3d80': signingNode('withId'),
  '8a8ad0205a4fc31d015a8892792f0c1d': signingNode(),
  '8a8ad0205a4fc31d015a87e3695d2466': tellsOfPayer,
  '8a8ad0205a4fc31d015a87e2e71c2403': tellsOfPayer,
  '8a8ad0205a4fc31d015a87e32fdd2447': tellsOfPayer,
  '8a8acee27b9657ea017b9ac483d46977': tellsOfAuthorised,
  '8a8acee27b9657ea017b9a574a1161a6': tellsOfAuthorised,
  '8a8ad0205a4fc31d015a938201d00ffc': { ...withoutNotice, doAfterGetData: currentReviewer('currentshr', 'higherlevel2', 'higherLevelM2') },
  '8a8ad0205a4fc31d015a9382e01d10e1': withoutNotice,
  '8a8ad0205a4fc31d015a9383d27f115f': withoutNotice,
  '8a8ad0f8643bfd5701643ca82d7958e7': withoutNotice,
})
