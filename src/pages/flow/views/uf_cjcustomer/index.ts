import { cascade, choose, isNo, isYes, minLength, requireWhen, showWhen } from '@/flow'
import { dealerCustomer, directCustomer, keys, newCustomer, type Page, usualLevel } from './fields'
import { initializeView, refuseKnown, shipToProvince, watchCustid } from './masterData'

const isDirect = ({ formData }: Page) => formData.customertype === directCustomer

/** Title and fields are those of a direct customer, or of a dealer. */
function changeCustomer(page: Page) {
  const direct = isDirect(page)
  page.title(direct ? '新建客户(单体)' : '新建客户')
  page.show(keys.direct, direct)
  page.show(keys.dealer, !direct)
}
const byType = [changeCustomer, (page: Page) => page.show('uf_gcxmzb', !isDirect(page))]
/** Shows the group to which the customer belongs. */
const changeType2 = showWhen('ifbq', isYes, keys.group)

/** A city manager who made no visit says why, in place of naming its record. */
function watchIssfacs({ formData: { issfacs }, require }: Page) {
  require('csjlwbfreason', isNo(issfacs))
  if (!isYes(issfacs)) require('csjlbfsfa', false)
}

const presetLevel = (page: Page) => isDirect(page) && choose(page, 'zsjlabcleveldt', usualLevel)

const assessed = (key: 'cityjlpg' | 'sqjlpg', message: string) => (page: Page) => {
  if (page.formData.customertype === dealerCustomer) minLength(key, 50, message)(page)
}

const watchProvince = cascade('province', ['city', 'country'])
const watchShprovince = cascade('shprovince', ['shcity', 'shcountry'])
const shipTo = ['shprovince', 'shcity', 'shcountry'] as const

/** The managers judge the customer; later nodes set it up. */
const judging = { hide: [...keys.master, ...keys.group], doAfterGetData: byType }
const settingUp = { hide: [...keys.direct, ...keys.dealer, ...keys.group, 'uf_gcxmzb' as const] }
const review = { doAfterGetData: [...byType, changeType2] }

/** Creates a dealer or a direct customer, with the managers' assessments and the master data. */
export default newCustomer.workflow('8a8acee2746d4067017471bee9aa302b', '新建客户', {
  '8a8acee2748bd57901748c7596323d93': judging,
  '8a8acee27f6289af017f6ec0da00349c': {
    ...judging,
    edit: ['cityjlpg', 'issfacs!'],
    submitBefore: assessed('cityjlpg', '城市经理评估描述字数不能少于50个字'),
  },
  '8a8acee2748c910901748f93ebea0a96': {
    ...judging,
    edit: ['issfacs!', 'csjlbfsfa!', 'csjlwbfreason'],
    doAfterGetData: [...byType, changeType2],
    watchers: { issfacs: watchIssfacs },
  },
  '8a8acee2748bd57901748c7a9aab3fde': {
    ...judging,
    edit: ['sqjlpg!'],
    submitBefore: assessed('sqjlpg', '省区经理评估描述字数不能少于50个字'),
  },
  '8a8acee2748bd57901748c78f7c03f95': {
    ...judging,
    edit: ['zsjlabcleveldt', 'zszpd'],
    doAfterGetData: [...byType, requireWhen('customertype', directCustomer, 'zsjlabcleveldt', 'zszpd'), presetLevel],
  },
  '8a8acee278f8c3a80178f8d435d20c4a': { ...judging, doAfterGetData: changeCustomer },
  '8a8acee2747c06bb01748a9eea886a6a': { ...settingUp, doAfterGetData: initializeView.full, watchers: { province: shipToProvince } },
  '8a8acee27c7e9f25017c82aea7b46a25': { ...settingUp, doAfterGetData: initializeView.short },
  '8a8acee2763fe70a017641207ed9578c': { ...settingUp, doAfterGetData: initializeView.short },
  '8a8acee2763fe70a0176411f77655749': {
    ...settingUp,
    edit: ['customername', 'custid'],
    watchers: { custid: watchCustid },
    submitBefore: refuseKnown,
  },
  '8a8acee2748bd57901748c8c177c43b1': { ...settingUp, edit: shipTo, watchers: { shprovince: watchShprovince } },
  '8a8acee275f8480b0175f85f0698094b': {
    ...settingUp,
    edit: ['province', 'city', 'country', ...shipTo],
    watchers: { province: watchProvince, shprovince: watchShprovince },
  },
  '8a8acee27c7e9f25017c82b63ae075e0': {
    hide: [...keys.direct, ...keys.assessment, 'ifbq', ...keys.group],
    edit: ['province', 'city', 'shprovince', 'shcity'],
    watchers: { province: cascade('province', 'city'), shprovince: cascade('shprovince', 'shcity') },
  },
  '8a8acee2746d406701747238c34e7045': review,
  '8a8acee27477408d01747ac4ad586b08': review,
  '8a8acee27477408d01747ad5011d715c': review,
  '8a8acee2747b009701747b51a146167c': review,
  '8a8acee2747c06bb01747c92d03e3bd0': review,
  '8a8acee2748bd57901748c7c79b14048': review,
  '8a8acee2748bd57901748c7e239b41c1': review,
  '8a8acee2748c910901748ca0d42702b0': review,
  '8a8acee2748c910901748ca2ca8c0368': review,
  '8a8acee2748c910901748ca3b51b03e0': review,
  '8a8acee2748c910901748cd8bf350e60': review,
  '8a8acee2748c910901748ce41469126a': review,
  '8a8acee2748c910901748cfe815c1743': review,
  '8a8acee2748c910901748f976af20c30': review,
  '8a8acee2748c910901748fa027e31200': review,
  '8a8acee2748c910901748fa2de5d14b6': review,
  '8a8acee2763fe70a0176411a9c7d5540': review,
  '8a8acee2763fe70a017641258e2f5adb': review,
  '8a8acee276af2aeb0176b19cb0f87826': review,
  '8a8acee278f8c3a80178f8d9f423278d': review,
  '8a8acee279cdacae0179e1b514ca2bfa': review,
  '8a8acee279cdacae0179e20373903392': review,
  '8a8acee27c7e9f25017c829e211f5e54': review,
  '8a8acee27c7e9f25017c82aa074c65c5': review,
  '8a8acee27c7e9f25017c82b2dbb87036': review,
})
