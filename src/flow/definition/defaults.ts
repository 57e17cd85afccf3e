import type { Option } from './items'
import type { Page } from './page'
import type { Values } from '../records'
import { now, today } from './values'

type AnyPage = Page<any, any>
/** A text, or what a picker would give: a record or several, by id and name. `undefined` where nobody could tell: what is stored stays. */
type Found = string | Option | Option[] | undefined

const placeholders = {
  currentUser: ({ userInfo }) => userInfo,
  currentDepartment: ({ userInfo }) => ({ id: userInfo.orgid, objname: userInfo.orgidDesc }),
  currentDate: ({ openedAt }) => today(openedAt),
  currentDateTime: ({ openedAt }) => now(openedAt).slice(0, -3),
  currentTime: ({ openedAt }) => now(openedAt).slice(11, -3),
} satisfies Record<string, (page: AnyPage) => Found>

/** What an empty field is filled with; a column's default is given the row. */
export type Default<P, R = Values> = keyof typeof placeholders | ((page: P, row: R) => Found | Promise<Found>)

function write(record: Values, key: string, found: Exclude<Found, undefined>) {
  if (typeof found === 'string') return void (record[key] = found)
  const records = [found].flat()
  record[key] = records.map(({ id }) => id).join()
  record[`${key}_name`] = records.map(({ objname }) => objname).join()
}

/** What a default must know of the request as it arrived. */
interface Arrived {
  isOutdated(path: string): boolean
  lacks(record: Values, key: string): boolean
}

/**
 * A rule for each default. Look-ups come last, since they may ask for what a placeholder gave.
 * What one has given before is looked up again where it `isOutdated`.
 */
export function defaultRules(defaults: Record<string, Default<AnyPage>>, arrived: Arrived) {
  const isLookup = (given: Default<AnyPage>) => Number(typeof given === 'function')
  return Object.entries(defaults)
    .sort(([, a], [, b]) => isLookup(a) - isLookup(b))
    .map(([path, given]) => (page: AnyPage) => {
      const [first, column] = path.split('.') as [string, string?]
      const key = column ?? first
      const records: Values[] = column ? page.rows(first) : [page.formData]
      const find = typeof given === 'function' ? given : placeholders[given]
      const isOutdated = typeof given === 'function' && arrived.isOutdated(path)
      const isDue = (record: Values) => isOutdated || arrived.lacks(record, key)
      const fill = async (record: Values) => {
        const found = await find(page, record)
        if (found !== undefined && (found || isOutdated) && isDue(record)) write(record, key, found)
      }
      return Promise.all(records.filter(isDue).map(fill))
    })
}
