import { defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'
import { barred, exemptTypes } from './options'

const credit = defineForm('uf_credit', {
  distrcode: field.record('经销商编码'),
  creditorgtype: field.select('授信组织类型'),
  dsfsxed: field.money('第三方申请额度'),
  yjsxed: field.money('第三方最高额度'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof credit>

async function warnOfBlacklist({ formData, value, toast }: Page) {
  const measure = await onAnyFailure(value.latestMeasure(formData.distrcode), '')
  if (measure === barred && !exemptTypes.includes(formData.creditorgtype)) toast('该客户为黑名单客户')
}

/** Without both numbers nothing is asked. */
async function confirmAboveCap({ formData, confirm }: Page) {
  if (parseFloat(formData.dsfsxed) > parseFloat(formData.yjsxed)) await confirm('已超过第三方最高申请额度,请确认是否提交!')
}

/** Asks for credit for a dealer from a financing party. */
export default credit.workflow('8a8acee26f17b2b1016f1830c1270c23', '经销商授信申请', {
  '8a8acee26f1c00c2016f1c2299a605c6': { doAfterGetData: warnOfBlacklist, submitBefore: confirmAboveCap },
  '8a8acee26f17b2b1016f184e3c6b12d4': {},
  '8a8acee26f1c00c2016f1c1e08c30457': {},
  '8a8acee2733b81a001733cffef630dda': {},
  '8a8ad0de79640b37017969df91f73adb': {},
})
