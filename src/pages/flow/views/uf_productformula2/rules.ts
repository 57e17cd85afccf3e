import { onAnyFailure } from '@/flow'
import type { Page } from './fields'

const smallChange = '8a8ad0205ad5f647015ae97bd04f1613'
const linked = '8a8ad0f8644639a50164494773105c79'

/** Names the factories that make the product. */
export async function firstShow({ formData, find }: Page) {
  if (!formData.industry) return
  const factories = await onAnyFailure(find.factories(), [])
  formData.factoryNames = factories.map(({ factoryid, objname }) => objname || factoryid).join('、')
}

/** Lists the components of every factory. */
export async function getDetailHTML({ find, setRows }: Page) {
  setRows('uf_bom2_data', await find.components())
}

/** Where they are checked, the components themselves stand in that order. */
export function sortComponents({ rows, setRows }: Page) {
  const placeOf = ({ factory, serialnum, no }: Record<'factory' | 'serialnum' | 'no', string>) => [factory, serialnum, no].join(' ')
  setRows(
    'uf_bom2',
    rows('uf_bom2').toSorted((a, b) => placeOf(a).localeCompare(placeOf(b), undefined, { numeric: true })),
  )
}

/** Whether every component says how it counts for costing. */
const isCheckBom = ({ rows }: Page) => rows('uf_bom2').every(({ related }) => related)
export const checkCosting = (page: Page) => page.refuseIf(!isCheckBom(page), '成本核算相关不能为空', 'alert')

export function checkOpinion({ formData, opinion, refuseIf }: Page) {
  const isExempt = formData.issmallchange === smallChange || formData.sfgl === linked
  refuseIf(!isExempt && opinion.length < 50, '您好，签字意见少于50字，请继续填写！', 'alert')
}

export function checkComponents({ formData, rows, refuseIf }: Page) {
  for (const { factory, comno } of rows('uf_bom2'))
    refuseIf(
      comno === formData.materialcode,
      `工厂[${factory}]的组件编号[${comno}]与主件编号重复,工厂[${factory}]的组件编号与物料编码重复！`,
      'alert',
    )
}

/** An empty quantity passes. */
export function checkBaseQuantities({ rows, refuseIf }: Page) {
  const isTooSmall = rows('uf_factorybom').some(({ basicamount }) => parseFloat(basicamount) < 99.99)
  refuseIf(isTooSmall, '各工厂配方抬头明细中存在基本数量小于99.99', 'alert')
}
