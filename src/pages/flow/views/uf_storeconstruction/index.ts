import { cascade, daysBetween, isYes, today } from '@/flow'
import { byAgency, labelPhotos, showBudget, showQuotation, showWallAndCloth, tellSigning, watchStoretype } from './display'
import { budget, construction, type Page } from './fields'
import {
  checkAsGivenOut,
  closeFlow,
  hidedata,
  hideUnsupplied,
  noteFirstPass,
  noteItems,
  noteStored,
  requireSuppliers,
  watchCloseflow,
} from './items'
import { numbering, renumbering } from './storeNumber'

const watchProvince = cascade('province', ['city', 'district'])

/** Where an agency works, the days since the materials were sent or, without any, since the request was approved. */
function countDays({ formData, returned }: Page) {
  const from = byAgency.includes(formData.storetype) ? (isYes(formData.ifptw) ? formData.wlfcdate : formData.sqtgdate) : ''
  const days = daysBetween(from.slice(0, 10), today())
  if (!isNaN(days)) formData.ystime = String(days)
  else if (returned) formData.ystime = ''
}

const supplier = 'uf_storeconstruction2.suppman'
const checked = 'uf_storeconstruction2.checknum'
const recycled = { edit: ['closeflow'] as const, watchers: { closeflow: watchCloseflow }, submitBefore: noteStored('storedItems') }
const review = { doAfterGetData: [showBudget, showQuotation] }

/** Builds a dealer's franchise store, from its photos and materials to its number and acceptance. */
export default construction
  .workflow('8a8ad0a03a9be419013aaa70bffb1b4a', '专卖店建设申请')
  .workflow('8a8ad0a03f234209013f23cd1e20391d', '专卖店建设申请')
  .layouts({
    // What is hidden here shows where a rule of the node says so.
    '*': { hide: [...budget, 'signinfo', 'gggsbjdfp', checked], doAfterGetData: showWallAndCloth },
    '8a8ad0a03a9be419013aaa94ce731df0': { doAfterGetData: labelPhotos('店内照:大角度左右墙照片（包含正面、店内结构照片）') },
    // The store gets its number; at the next, a rebuilt one takes over that of the original.
    '8a8acee27b77fe74017b7abe13d11291': { ...numbering, edit: ['province', 'city', 'district'], watchers: { province: watchProvince } },
    '8a8ad0a03f2bc884013f3c9309091abd': renumbering,
    // Suppliers are named, and recycled materials taken over.
    '8a8ad0a03af3785a013af8b60ccd26d9': { edit: [supplier], doAfterGetData: requireSuppliers },
    '8a8acee279b9965a0179bd11ca963244': { ...recycled, doAfterGetData: closeFlow },
    '8a8acee28123977d0181361564d75908': { ...recycled, edit: ['closeflow', supplier], doAfterGetData: [requireSuppliers, closeFlow] },
    '8a8acee273ff766501740078ae4a3344': { submitBefore: noteItems },
    '8a8acee27206d96e017211258a14505e': { doAfterGetData: showBudget },
    '8a8acee2816564f901816694bc86334a': { doAfterGetData: [showBudget, ({ show }) => show('signinfo'), tellSigning] },
    '8a8ad0f86abf444e016adf0bb4cc465f': { doAfterGetData: hideUnsupplied() },
    '8a8acee27d944969017d98b4b42c3999': { doAfterGetData: hideUnsupplied('unitprice', 'fee') },
    '8a8acee27d944969017d98b002b135af': { doAfterGetData: [hideUnsupplied('serialno'), showBudget] },
    '8a8ad09440e9d39d0140eb7f1db40063': { doAfterGetData: [noteFirstPass, hidedata] },
    '8a8acee26cfb31c6016cff4e9542675b': {
      label: { bussinessphoto: '商圈图' },
      doAfterGetData: [({ show }) => show(checked), checkAsGivenOut, labelPhotos('店内照:大角度左右墙照片(包含正面、店内结构照片)')],
      submitBefore: noteStored('suppliedItems'),
    },
    // The days to acceptance are counted, and the agency's quotation is asked for.
    '8a8ad0de670634db016710bc596c3eff': { edit: ['gggsbjdfp'], watchers: { storetype: watchStoretype }, submitBefore: countDays },
    '8a8acee26cebb079016cf49f64051cc1': review,
    '8a8acee26cebb079016cf4d3af7b2278': review,
    '8a8acee26cf53f57016cf5dae529012a': review,
    '8a8acee26cf53f57016cf5f153870257': review,
    '8a8acee26cfb31c6016cfee712dc56d0': review,
    '8a8acee26cfb31c6016cff1a072b5c70': review,
    '8a8acee26cfb31c6016cff3a30c661eb': review,
    '8a8acee27206d96e017210e1f009534e': review,
    '8a8acee27206d96e017210e3b6e20132': review,
    '8a8acee27206d96e01721115622c48b7': review,
    '8a8acee27b77fe74017b7ab5ff3110e9': review,
    '8a8acee27ee3fc92017ee813ca743696': review,
    '8a8acee27f1d6fed017f208409a3476f': review,
    '8a8acee27f4ea7de017f528d56c83b38': review,
    '8a8acee28123977d018136065afd54c3': review,
    '8a8acee28123977d01813611aa3f561b': review,
    '8a8acee28123977d01813612bf8056f1': review,
    '8a8acee28123977d0181361b996a5b2e': review,
    '8a8acee28123977d0181362dba9d5e10': review,
    '8a8acee28123977d0181363085235ffb': review,
    '8a8acee28123977d018136355dfc61ad': review,
    '8a8acee28123977d01813636725962ca': review,
    '8a8acee28123977d0181364d1df76702': review,
    '8a8ad0a03c1407e8013c1844bfce1254': review,
    '8a8ad0de670634db016710e0baf26b5b': review,
    '8a8ad0de670634db016711230d61415e': review,
    '8a8ad0de670634db01671129742d48ac': review,
    '8a8ad0de670634db01671137610768c8': review,
    '8a8ad0f86aa08023016ab4c7359e382c': review,
    '8a8ad0f86aa08023016aba051f792c2f': review,
  })
