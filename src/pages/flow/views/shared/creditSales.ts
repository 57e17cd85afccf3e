import { field } from '@/flow'
import { lists, pickers } from './ids'

/* What the forms about selling on credit have in common. */

export const creditTypes = { formal: '8a8ad09440f21a920140f78bf8f82390', temporary: '8a8ad09440f21a920140f78bf8f82391' }
export const saleTypes = { unsecured: '8a8ad09445abdf3b0145c5043aaf43c0', secured: '8a8ad09445abdf3b0145c5043aaf43c1' }
export const creditStates = {
  valid: '8a8ad0a03c18d2a7013c1926436f053c',
  frozen: '8a8ad0a03c18d2a7013c1926436f053d',
  invalid: '8a8ad0a03c621743013c67051d3a469b',
}
/** Who grants the credit. */
export const organisedBy = {
  province: '8a8acee270893dd00170960825426433',
  bigRegion: '8a8ad04560b0267a0161274003d207a9',
  division: '8a8ad04560b0267a0161274003d207aa',
}

export const customerLevel = field.select('客户等级', lists.customerLevels)
export const creditorgtype = field.select('赊销组织类型')
export const credittype = field.select('授信类型', '8a8ad09440f21a920140f78aac06238f')
export const sellcredittype = field.select('赊销类型', '8a8ad09445abdf3b0145c503a72943bd')

/** Picks a dealer's finance record by its code. */
export const dealerCode = field.record('经销商编码', pickers.customerFinance)
/** Picks a dealer's master record by its name. */
export const dealerName = (label = '经销商名称') => field.record(label, pickers.customerMaster)
