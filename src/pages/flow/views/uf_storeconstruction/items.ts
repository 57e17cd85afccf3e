import { isYes, onAnyFailure } from '@/flow'
import { items, type Page } from './fields'

const columns = [
  'serialno',
  'productcode',
  'productname',
  'unit',
  'unitprice',
  'quantity',
  'recycling',
  'reuseing',
  'remaining',
  'newconfig',
  'giveoutnum',
  'fee',
  'issupp',
  'suppman',
  'senddate',
  'remark',
] as const
type Column = (typeof columns)[number]

const hideRows =
  (supplied: boolean, kept: Column[]) =>
  ({ rows, show }: Page) => {
    const hidden = columns.filter(column => !kept.includes(column))
    for (const row of rows(items)) if (isYes(row.issupp) === supplied) show(hidden, false, row)
  }
/** Of the rows that no supplier sends, only these columns stay. */
export const hideUnsupplied = (...kept: Column[]) => hideRows(false, kept)
/** Of the rows that a supplier sends, only date and remark stay. */
export const hidedata = hideRows(true, ['senddate', 'remark'])

export function requireSuppliers({ rows, require }: Page) {
  for (const row of rows(items)) require('suppman', isYes(row.issupp), row)
}

export function noteFirstPass({ rows, answer }: Page) {
  const supplied = rows(items).some(({ issupp }) => isYes(issupp))
  answer('isfirstpass', supplied)
}

export function checkAsGivenOut({ rows }: Page) {
  for (const row of rows(items)) row.checknum = row.giveoutnum
}

export const noteItems = ({ rows, answer }: Page) => answer('ifptw', rows(items).length > 0)
/** The same by what was stored before this submission. */
export const noteStored =
  (lookup: 'storedItems' | 'suppliedItems') =>
  async ({ find, answer }: Page) => {
    const stored = await onAnyFailure(find[lookup](), undefined)
    if (stored) answer('ifptw', stored.length > 0)
  }

/** A dealer who has materials back from a store of this type must name that request. */
export async function closeFlow({ formData, find, require, setOptions }: Page) {
  const requests = await onAnyFailure(find.closingRequests(formData.storetype, formData.dealer), [])
  if (!requests.length) return
  require('closeflow')
  const options = requests.map(({ requestid, lcid }) => ({ id: requestid, objname: lcid }))
  setOptions('closeflow', options)
}

/** Takes the recycled quantities from the chosen request, in place of those of the one before. Nothing is submitted until both are known. */
export async function watchCloseflow({ formData, find, rows, opening, returned }: Page) {
  const { closeflow, recycledFrom } = formData
  if (!opening || returned) {
    const linesOf = async (request = '') => (request ? find.recycledItems(request) : [])
    const [former, lines] = await Promise.all([linesOf(recycledFrom), linesOf(closeflow)])
    for (const row of rows(items)) {
      const isForRow = ({ productno }: (typeof lines)[number]) => productno === row.productname
      const line = lines.findLast(isForRow)
      if (line || former.some(isForRow)) row.recycling = line?.wsynum ?? ''
    }
  }
  formData.recycledFrom = closeflow
}
