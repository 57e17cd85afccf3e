import { cascade, editWhen, isYes, type Key, onAnyFailure, showWhen } from '@/flow'
import { type Page, type samples, typeToBeChosen } from './fields'

type Field = Key<typeof samples.fields>

/** The answer of `sfjj` and `xcdy` that asks for more. */
const affirmed = '8a8ad09448964a7c01489c7e9525093f'
/** The company types whose requests show neither project nor prices. */
export const threeTypes = ['8a8acee2749128f6017494f0b1e84ce6', '8a8acee2749128f6017494f0b1e84ce7', '8a8acee2749128f6017494f0b1e84ce8']
export const fiveTypes = [...threeTypes, '8a8acee27553698a01755452c5fe6a75', '8a8acee27553698a01755452c5fe6a76']

const projectAndPrices = [
  'proname',
  'xmcs',
  'company',
  'customerid',
  'projectsupertype',
  'prjarea',
  'region',
  'prjaddress',
  'vipselected',
  'isvip',
  'ybsum',
  'yqsum',
  'pricesum',
  'uf_paint_sub.yqprice',
  'uf_sample_sub.ybprice',
] as const
const onSite = [
  'xcdy',
  'buttname',
  'buttphone',
  'technicalservicebigarea',
  'fzr',
  'jfgcs',
  'hitsampleaddress',
  'requirementtime',
  'plancmpletedate',
  'demandprofile',
] as const

/** An urgent or an additional request shows why it is urgent. */
export const changeType = ({ formData, show }: Page) => show(['jjqk', 'qtjjsm'], formData.sfjj === affirmed || isYes(formData.ifzj))
/** A request beyond the usual quantity shows its cost, and whether it repeats another. */
export const changeType1 = showWhen('sfcl', isYes, ['yjmoeny', 'ifcf'])
/** Hides project and prices for these company types. What it has hidden stays hidden. */
export const changeType2 =
  (types: string[], also: Field) =>
  ({ formData, show }: Page) => {
    if (types.includes(formData.companytipe)) show([...projectAndPrices, also], false)
  }
export const showOnSite = showWhen('xcdy', affirmed, onSite)

/** Asks for the company type while it is the one to be chosen, and hides any other. */
export function loading({ formData, show, edit, require }: Page) {
  for (const flag of [show, edit, require]) flag('companytipe', formData.companytipe === typeToBeChosen)
}

export async function noteCooperationFailure({ formData, find, answer }: Page) {
  const records = await onAnyFailure(find.finishedFailures(formData.proname), undefined)
  if (records) answer('ifgettarg', records.length > 0)
}

/** City and county both offer what lies under the province; when that doesn't come, they offer what they did. */
export const watchProvince = cascade('province', ['citytype', 'country2'])
export const watchProvince2 = cascade('province2', ['city2', 'country'])

const isMisspelt = (colour: string) => /[^A-Z\d-]/.test(colour)

export function checkColours({ rows, refuseIf, keep, answer }: Page) {
  for (const { sh, ztsh } of rows('uf_tsyybyq')) {
    refuseIf(isMisspelt(sh), '色号只能由大写字母或特殊符号-或数字组成,不能存在其他特殊字符和小写字母,请重新填写后在提交!')
    refuseIf(isMisspelt(ztsh), '中涂色号只能由大写字母或特殊符号-或数字组成,不能存在其他特殊字符和小写字母,请重新填写后在提交!')
  }
  keep(() => answer('iscolorflag', true))
}

/** Only a request that goes to scheduling needs such lines. */
export const openScheduling = editWhen('tosmes', isYes, ['uf_pdxx', 'uf_pdxx.code', 'uf_pdxx.plandate'])
export const checkScheduling = ({ formData, rows, refuseIf }: Page) =>
  refuseIf(isYes(formData.tosmes) && !rows('uf_pdxx').length, '排单子表不能为空')
