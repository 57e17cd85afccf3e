import { defineForm, field, isYes, type PageOf, refuseIfFound } from '@/flow'
import { issuers } from './issuers'
import type * as lookups from './lookups.server'

const paragraph = (label: string) => field.richText(label, { saved: false })

const letter = defineForm('uf_biddingauthorization', {
  flowno: field.text('授权编号'),
  ifone: field.yesNo('是否独家投标'),
  corporation: field.text('法定代表人'),
  newsignettype: field.record('印章类别'),
  // The letter's first sentence begins with this name.
  companyname1: field.select('授权公司'),
  note1: paragraph('授权书第一段'),
  note2: paragraph('授权书第二段'),
  note3: paragraph('授权书第三段'),
  note4: paragraph('授权书第四段'),
  note5: paragraph('授权书第五段'),
})
  .outline({ project: field.text('投标项目'), customer: field.text('被授权单位') })
  .asks<typeof lookups>()
type Page = PageOf<typeof letter>

const issuerOf = ({ formData }: Page) => issuers.find(({ id }) => id === formData.companyname1)

function wordLetter(page: Page) {
  const wording = issuerOf(page)?.wording
  if (wording) page.fill({ note1: wording.introduction, note4: isYes(page.formData.ifone) ? wording.exclusive : wording.shared })
}

/** The letter that authorises somebody to bid for a project with our products. */
export default letter.workflow('8a8ad0944227ea0f0142312fe8042837', '投标授权书申请', {
  '*': { doAfterGetData: wordLetter },
  '8a8ad0944236d28a01423be341070a37': {
    submitBefore: refuseIfFound(({ formData, find }: Page) => find.otherLetters(formData.flowno), '该授权编号已存在，请刷新后提交!'),
  },
  '8a8ad0944236d28a01423be5a9e80a61': { doAfterGetData: page => page.fill(issuerOf(page)?.signing) },
  '8a8acee27084a1e1017085890bf91642': {},
  '8a8acee27084a1e10170858952a91659': {},
  '8a8ad0944236d28a01423be3c0f50a42': {},
})
