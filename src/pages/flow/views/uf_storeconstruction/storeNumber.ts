import { onAnyFailure, onRefusalOnly } from '@/flow'
import { flagshipStore, refittedStore, standardStore } from '../shared/stores'
import type { Page } from './fields'

/** What a store's number ends with, by its type. */
const suffixes: Record<string, string> = {
  [standardStore]: '',
  '8a8ad0945500e92b0155044e6fd105aa': '',
  '8a8ad0944e84f759014e864d7aab116a': '',
  [flagshipStore]: 'C',
  '8a8ad0945500e92b0155044e6fd105ab': 'C',
  '8a8ad09456ef80050156f7ac7cbf09a8': 'C',
  '8a8ad0de683181f201685e5eb7377fda': 'C',
  '8a8ad0a039b8615c0139b9d3c2f205ef': 'D',
  '8a8ad0a03f2bc884013f2ccf8b3803dd': 'D',
}
function setSuffix(further: Record<string, string>) {
  const given = { ...suffixes, ...further }
  return ({ formData, returned }: Page) => {
    // For a type without one, that of the type before the correction goes; one that another node gave stays.
    const kept = returned && Object.values(given).includes(formData.bhhz) ? '' : formData.bhhz
    formData.bhhz = given[formData.storetype] ?? kept
  }
}

/** A store that is built anew takes over the number of the original one. */
const isRebuilt = ({ storecategory, storetype }: Page['formData']) =>
  storecategory === '8a8ad0955e5b5f9c015e74ed1d670a0a' && storetype === refittedStore

/** After a return, a number may have been formed of another province and serial, or be that of a store which this one was to replace before. */
async function isOutdated({ formData, value }: Page, number: string, prefix: string) {
  if (isRebuilt(formData) && number === (await value.numberOfStore(formData.yzmd))) return false
  const formed = new RegExp(`^\\w{${prefix.length}}(\\d{${formData.zmdls.length}})?(C|D|FS|Z)?$`)
  return formed.test(number) || !(await value.ownStoreNumber())
}

/** Gives the store a new number; true when it did. Where none can be formed, the request goes on without. */
async function giveNumber(page: Page, unformed: string, taken: string) {
  const { formData, returned, value, update, toast, refuseIf, confirm } = page
  const { province, zmdls, bhhz } = formData
  const former = await onRefusalOnly(value.storeNumber(), '')
  // One that was formed here follows the province and the type, as they were decided in the end. Any other stays.
  const isOthers = former && !(zmdls && former.includes(zmdls))
  if (isOthers && !returned) return false
  const asked = value.optionDescription(province)
  const prefix = await (former ? asked : onAnyFailure(asked, undefined))
  if (isOthers && !(await isOutdated(page, former, prefix!))) return false
  const number = prefix === undefined ? '' : prefix + zmdls + bhhz
  if (!number) toast(unformed)
  if (!number || number === former) return false
  await update.claimStoreNumber(number, former)
  const stored = await value.storeNumber()
  const isTaken = stored === former
  // The other may have been given for this very reason.
  if (isTaken && isOthers && (await value.ownStoreNumber())) await confirm(`专卖店编号${number}已被占用，是否保留${former}？`)
  else refuseIf(isTaken, taken)
  return stored === number
}

export const numbering = {
  doAfterGetData: setSuffix({ '8a8acee26ce16c63016ce18810e604ee': 'FS' }),
  submitBefore: (page: Page) => giveNumber(page, '获取编号失败，请查检网络是否正常!', '专卖店编号重复，请刷新页面后提交'),
  writes: ['claimStoreNumber'] as const,
}

async function inheritNumber(page: Page) {
  const { formData, value, update, toast } = page
  if (!isRebuilt(formData)) return
  const original = formData.yzmd && (await value.numberOfStore(formData.yzmd))
  if (original) await update.setStoreNumber(original)
  else if (await giveNumber(page, '获取编号失败，请查检网络是否正常', '卖店编号重复，请刷新页面后提交')) toast('专卖店编号更新成功')
}

export const renumbering = {
  doAfterGetData: setSuffix({
    '8a8acee278d35eea0178d944ab4f5992': 'C',
    '8a8acee278b1a9260178b4c0c64a7e07': 'Z',
    '8a8acee27c54b723017c58cf460b58da': 'Z',
  }),
  submitBefore: inheritNumber,
  writes: ['setStoreNumber', 'claimStoreNumber'] as const,
}
