import type { Data, Fields, Key, Row, TableKeys, YesNo } from './fields'
import type { Option } from './items'
import type { Lookups } from './lookups'

export type List<T> = T | readonly T[]
type YesNoKeys<F> = { [K in keyof F]: F[K] extends YesNo ? K : never }[keyof F]
type AnyRow<F> = { [K in TableKeys<F>]: Row<F, K> }[TableKeys<F>]
/** Has no key that the other lacks. */
type Only<V, Of> = { [K in keyof V]: K extends keyof Of ? Of[K] : never }
/** Keys of the form or, with a row, columns of that row. */
interface Flag<F> {
  (keys: List<Key<F>>, when?: boolean): void
  <R extends AnyRow<F>>(columns: List<keyof R & string>, when: boolean, row: R): void
}

/** What a rule sees of the form page. Its members may be taken out: `({ form, refuseIf }) => …`. */
export interface Page<F extends Fields = Fields, L = {}> extends Lookups<L> {
  /** The values; all are texts, and a missing one is ''. */
  formData: Data<F>
  /** The values as the request arrived. */
  originalFormData: Data<F>
  /** The rows of a sub-table; a blank line that nobody filled is no row. */
  rows<K extends TableKeys<F>>(table: K): Row<F, K>[]
  /**
   * Replaces the rows; columns left out are empty. A row with the id of a stored one is written over it;
   * stored rows that go stay on the server unless they are to be deleted.
   */
  setRows<K extends TableKeys<F>>(table: K, rows: Partial<Row<F, K>>[], old?: 'delete'): void
  /** Writes a record, or the first of a list, into the fields of the same names, or into a row; none leaves everything. */
  fill<V extends Only<V, Data<F>>>(values: V | V[] | undefined): void
  fill<V extends Only<V, R>, R extends AnyRow<F>>(values: V | V[] | undefined, row: R): void
  /** Empties fields together with their texts. */
  clear(keys: List<keyof F & string>): void
  answer(key: YesNoKeys<F>, yes: boolean): void

  show: Flag<F>
  require: Flag<F>
  edit: Flag<F>
  title(text: string): void
  label(texts: { [K in Key<F>]?: string }): void
  hint(texts: { [K in Key<F>]?: string }): void
  /** Gives a field the options under a chosen one; without a choice its options stay. */
  loadOptions(key: Key<F>, under: string): Promise<void>
  /** Gives a field, or a column of one row, these options. */
  setOptions(key: Key<F>, options: Option[], row?: AnyRow<F>): void

  toast(message: string): void
  /** These end a submission: with a message, or when the approver cancels. */
  refuse(message: string): never
  refuseIf(when: boolean, message: string): void
  confirm(message: string): Promise<void>

  requestid: string
  currentnode: string
  /** The server's rows as they came, by table. */
  allData: Record<string, Record<string, any>[]>
  userInfo: { id: string; objname: string; orgid: string; orgidDesc: string }
  /** The approver's opinion, while submitting. */
  opinion: string
  /** The request is still arriving: what changes now, the approver did not change. */
  opening: boolean
  /** The opinion given at a node of this request. */
  opinionOf(node: string): Promise<string>
  hideHistory(): void
  hideButton(button: 'back' | 'delete' | 'submit' | 'collect' | 'forward'): void
}

/** What the app offers to a form page. */
export interface Surroundings {
  /** Resolves with the reply, also when the server refused, which the user was told; fails without a usable one. */
  request(endpoint: string, body: Record<string, any>): Promise<{ code: number; data?: any }>
  toast(message: string): void
  alert(message: string): unknown
  confirm(message: string): Promise<boolean>
  /** Tells the back end of a fault. */
  report(text: unknown, title: string): void
  userInfo: Page['userInfo']
}
