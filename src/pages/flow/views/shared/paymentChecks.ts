import { currentReviewer, isYes, onRefusalOnly, type PageWith } from '@/flow'

interface Earlier {
  applydate: string
  flowno: string
}
type Signing = Record<'signer' | 'signtime', string>
/** The page of a form with a look-up of this name among its own. */
type WithLookup<K extends string, Name extends string, Params extends string[], Record> = Omit<PageWith<K>, 'find'> & {
  find: { [N in Name]: (...params: Params) => Promise<Record[]> }
}

/** Lets the approver decide when the payee was to get the same amount before, within a year up to this application. */
export const sfcfsq =
  <P extends string, A extends string>(payee: P, amount: A, question = '，是否确认提交') =>
  async ({ formData, find, confirm }: WithLookup<P | A | 'applydate', 'duplicates', [string, string, string, string], Earlier>) => {
    const { applydate } = formData
    // A request that names nobody, or no amount yet, is like all others that lack it.
    if (!formData[payee] || !formData[amount]) return
    const yearBefore = `${Number(applydate.slice(0, 4)) - 1}${applydate.slice(4, 10)}`
    const found = await onRefusalOnly(find.duplicates(formData[payee], formData[amount], yearBefore, applydate), [])
    if (!found.length) return
    const list = found.map(earlier => `${earlier.applydate} ${earlier.flowno};  `).join('')
    await confirm(`系统检测到该收款人存在相同金额的申请记录(${list})${question}`)
  }

/** Names whoever handles the node now. */
export const reviewer = currentReviewer('reviewer')

const isSigned = ({ signer, signtime }: Signing) => !!signer && !!signtime

/** Nothing is paid before somebody signed for the papers. */
export const signedFor = ({ formData, refuseIf }: PageWith<keyof Signing>) => refuseIf(!isSigned(formData), '请先签收后，再提交流程!')

/** The same for what the server holds. */
export const signedOnServer =
  (message = '请先签收后，再提交流程') =>
  async ({ find, refuseIf }: WithLookup<never, 'signing', [], Signing>) => {
    const [stored] = await onRefusalOnly(find.signing(), [])
    refuseIf(!!stored && !isSigned(stored), message)
  }

export const noSafetyFee = '8a8acee283ee61180183f46088c41125'

/** Where the safety production fee applies, this field says more of it. */
export const safetyFee =
  <K extends string>(detail: K) =>
  ({ formData, show, require, clear }: PageWith<'sfsyaqscf' | K> & { clear(key: K): void }) => {
    const applies = isYes(formData.sfsyaqscf)
    show(detail, applies)
    require(detail, applies)
    if (formData.sfsyaqscf === noSafetyFee) clear(detail)
  }
export const watchSfsyaqscf = safetyFee('aqscfbz')
