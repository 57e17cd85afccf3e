import type { Endpoint } from '../../utils/api'
import type { Data, Fields, Key, Row, TableKeys, YesNo } from './fields'
import type { Item, Option } from './items'
import type { Lookups } from './lookups'

export type List<T> = T | readonly T[]
/** A message that stays until the approver has confirmed it, in place of a toast. */
export type Tell = 'alert'
/** A button of the approval panel. */
export type Button = 'back' | 'delete' | 'submit' | 'collect' | 'forward'
type YesNoKeys<F> = { [K in keyof F]: F[K] extends YesNo ? K : never }[keyof F]
type AnyRow<F> = { [K in TableKeys<F>]: Row<F, K> }[TableKeys<F>]
/** Has no key that the other lacks. */
export type Only<V, Of> = { [K in keyof V]: K extends keyof Of ? Of[K] : never }
/** Keys of the form or, with a row, columns of that row. */
interface Flag<F> {
  (keys: List<Key<F>>, when?: boolean): void
  <R extends AnyRow<F>>(columns: List<keyof R & string>, when: boolean, row: R): void
}

/** What a rule sees of the form page. Its members may be taken out: `({ form, refuseIf }) => …`. */
export interface Page<F extends Fields = Fields, L = {}> extends Lookups<L> {
  /** The values; all are texts, and a missing one is ''. */
  formData: Data<F>
  /** The values as the request arrived, whatever earlier attempts saved. */
  originalFormData: Data<F>
  /** The rows of a sub-table; a blank line that nobody filled is no row. */
  rows<K extends TableKeys<F>>(table: K): Row<F, K>[]
  /**
   * Replaces the rows; columns left out are empty. A row with the id of a stored one is written over it;
   * stored rows that go stay on the server unless they are to be deleted. Rows of `rows()`, or whole copies of them, stay the rows they were.
   */
  setRows<K extends TableKeys<F>>(table: K, rows: Partial<Row<F, K>>[], old?: 'delete'): void
  /** Writes a record, or the first of a list, into the fields of the same names, or into a row; none leaves everything. */
  fill<V extends Only<V, Data<F>>>(values: V | V[] | undefined): void
  fill<V extends Only<V, R>, R extends AnyRow<F>>(values: V | V[] | undefined, row: R): void
  /** Empties fields together with their texts. */
  clear(keys: List<keyof F & string>): void
  clear<R extends AnyRow<F>>(columns: List<keyof R & string>, row: R): void
  /** Chooses yes or no, of the list that the field has. */
  answer(key: YesNoKeys<F>, yes: boolean): void
  answer<R extends AnyRow<F>>(column: keyof R & string, yes: boolean, row: R): void

  show: Flag<F>
  require: Flag<F>
  edit: Flag<F>
  title(text: string): void
  label(texts: { [K in Key<F>]?: string }): void
  hint(texts: { [K in Key<F>]?: string }): void
  /** Gives a field the options under a chosen one; without a choice its options stay. Those that don't come are asked for again when he needs them. */
  loadOptions(key: Key<F>, under: string): Promise<void>
  /** Levels of a tree, such as provinces and cities: the upper offers the top alone; lower ones that share its list, nothing yet. */
  levels(upper: Key<F>, lower: Key<F>[]): void
  /** Gives a field, or a column of one row, these options. */
  setOptions(key: Key<F>, options: Option[], row?: AnyRow<F>): void
  /** Offers only these of a field's options, whenever its list comes; without ids, all again. */
  narrowOptions(key: Key<F>, ids: readonly string[] | undefined, row?: AnyRow<F>): void
  /** Opens the picker of a field, a hidden one too, and writes the choice; the rule ends when nothing is chosen. */
  openPicker(key: keyof F & string): Promise<void>

  toast(message: string): void
  /** Blocks nothing, but stays until it is confirmed. */
  alert(message: string): void
  /** These end a submission: with a message, or when the approver cancels. */
  refuse(message: string, tell?: Tell): never
  refuseIf(when: boolean, message: string, tell?: Tell): void
  confirm(message: string, title?: string, button?: string): Promise<void>
  /** What `submitBefore` writes is taken back when the attempt does not go through; what `write` does stays, until the request is opened anew. */
  keep(write: () => void): void

  /** Calls another endpoint and gives its reply; like a look-up, it ends the rule when it fails. */
  call<Reply = { data: any }>(endpoint: Endpoint, body: object): Promise<Reply>

  requestid: string
  currentnode: string
  /** The workflow whose page this is: a layout may serve several. */
  workflowid: string
  /** The parameters of the page's address. */
  query: Record<string, string>
  /** Where links into the legacy web office begin. */
  webOfficePath: string
  /** In milliseconds. What a rule makes of this moment is the same when the request is opened anew. */
  openedAt: number
  /** The server's rows as they came, by table. */
  allData: Record<string, Record<string, any>[]>
  userInfo: { id: string; objname: string; objno: string; seclevel: number; orgid: string; orgidDesc: string }
  /** The approver's opinion, while submitting. */
  opinion: string
  /** The request is still arriving, for the first time or anew after a colleague's change: nothing that the approver did has come into the form yet. */
  opening: boolean
  /** Somebody has sent the request back. The applicant may have corrected anything, so what was worked out before is worked out anew. */
  returned: boolean
  /** Whether it is the user's turn. Whoever only reads the request is refused every `update`. */
  waits(): Promise<boolean>
  /** The opinion given at a node of this request. */
  opinionOf(node: string): Promise<string>
  hideHistory(): void
  hideButton(button: Button): void
}

/** What the app offers to a form page. */
export interface Surroundings {
  /** Resolves with the reply, also when the server refused, which the user was told; fails without a usable one. */
  request(endpoint: string, body: Record<string, any>): Promise<{ code: number; data?: any; msg?: string }>
  toast(message: string): void
  alert(message: string): unknown
  confirm(message: string, title?: string, button?: string): Promise<boolean>
  /** Lets the approver choose for a field on a page of its own; gives the values to write. */
  pick?(item: Item, record: Record<string, any>): Promise<Record<string, string> | undefined>
  /** Tells the back end of a fault. */
  report(text: unknown, title: string): void
  userInfo: Page['userInfo']
  /** By which the user knows the request in his lists. */
  requestname?: string
  query?: Page['query']
  webOfficePath?: string
}
