import { onAnyFailure } from '../ended'
import { isServerId, listOf } from '../definition/form'
import type { List, Only } from '../definition/page'
import { now } from '../definition/values'
import type { AnyForm, Holds, PageWith, Shared } from './needs'

/** Chooses an option together with its name, which stays empty when the server does not tell it. */
export async function choose<K extends string>(page: PageWith<NoInfer<K>, `${NoInfer<K>}_name`>, key: K, option: string) {
  const told = await onAnyFailure(page.value.optionName(option), undefined)
  const name = told ?? (page.formData[key] === option ? page.formData[`${key}_name`] : '')
  Object.assign(page.formData, { [key]: option, [`${key}_name`]: name })
}

/**
 * Asks for what a choice decides. What was found for the choice before goes first, so that neither a failure nor an empty answer leaves it
 * under the new one; and nothing is submitted before the answer has come, unless it is asked for with `onAnyFailure(…, undefined)`.
 * Where nothing is chosen, nothing is asked: `formData.key && find.x(formData.key)`.
 * On opening what is stored stays. Of a request that has come back it gives way to the answer, but not to a failure.
 */
export async function askAnew<K extends string, V>(
  { opening, returned, clear }: Pick<AnyForm, 'opening' | 'returned'> & { clear: (keys: never, record?: never) => void },
  keys: List<K>,
  asked: Promise<V> | '',
  record: Record<NoInfer<K>, string>,
): Promise<V | undefined> {
  const empty = () => clear(keys as never, record as never)
  if (!opening || (returned && !asked)) empty()
  if (!asked) return
  const answer = await (opening && !returned ? onAnyFailure(asked, undefined) : asked)
  if (opening && returned && answer !== undefined) empty()
  return answer
}

/**
 * For what is worked out at each opening. In a first round a failure leaves what is stored, and stops nothing. After a return that may be of
 * another dealer or another amount: the request waits for the answer.
 */
export const neededOnceReturned = <X>({ returned }: Pick<AnyForm, 'returned'>, answer: Promise<X>): Promise<X | undefined> =>
  returned ? answer : onAnyFailure(answer, undefined)

/**
 * Writes the first record that is found anew into the fields of its columns' names, which are `keys`. What the server leaves out of it is
 * empty there.
 */
export async function fillAnew<K extends string, V extends object>(
  page: Parameters<typeof askAnew>[0],
  keys: List<K>,
  asked: Promise<V[] | undefined> | '',
  record: Record<NoInfer<K>, string>,
): Promise<V[] | undefined> {
  const found = await askAnew(page, keys, asked, record)
  const first = found?.[0]
  if (first) page.clear(listOf(keys).filter(key => !(key in first)) as never, record as never)
  Object.assign(record, first)
  return found
}

/** The same as a rule. */
export const fillFrom =
  <P extends Parameters<typeof askAnew>[0] & { formData: object }, V extends Only<V, Omit<P['formData'], 'id' | 'requestid'>>>(
    ask: (page: P) => Promise<V[] | undefined> | '',
    keys: List<keyof NoInfer<P>['formData'] & string>,
  ) =>
  (page: P) =>
    fillAnew(page, keys, ask(page), page.formData as Record<string, string>)

/** The server has three ways to rank somebody's superior, and each workflow branches on one of them. */
type Ranking = 'higherLevel' | 'higherLevelM' | 'higherLevelM2'

/** Names whoever handles the node now, and notes what the server says of his superior. When it does not tell, a value stored for him stays. */
export const currentReviewer =
  <K extends string, S extends string = never>(
    key: K,
    ...[superior, ranking]: [] | [superior: S, ranking: Ranking]
  ): Shared<Holds<K | S> & Pick<AnyForm, 'userInfo' | 'value'>> =>
  async ({ formData, userInfo, value }) => {
    const [name, former] = [`${key}_name`, formData[key]]
    Object.assign(formData, { [key]: userInfo.id }, name in formData && { [name]: userInfo.objname })
    if (!superior || !ranking) return
    if (former !== userInfo.id) formData[superior] = ''
    formData[superior] = await onAnyFailure<string>(value[ranking](userInfo.id), formData[superior])
  }

/**
 * Shows the opinions given at earlier nodes, by field; one that the server does not tell is left as it is.
 * A node under a readable key is not asked for: `npm run unknown` finds it in the rule's `nodes`.
 */
export function nodeOpinions<K extends string>(nodes: Record<K, string>, quotes?: 'unquoted') {
  const rule: Shared<Holds<K> & Pick<AnyForm, 'opinionOf'>> = async ({ formData, opinionOf }) => {
    for (const key in nodes) {
      if (!isServerId(nodes[key])) continue
      const opinion = await onAnyFailure(opinionOf(nodes[key]), undefined)
      if (opinion !== undefined) formData[key] = quotes ? opinion.replaceAll("'", '') : opinion
    }
  }
  return Object.assign(rule, { nodes })
}

/** Writes date and time to the second, by the phone's clock or the server's. */
export const stampTime =
  <K extends string>(keys: List<K>, clock?: 'server'): Shared<Holds<K> & Pick<AnyForm, 'value'>> =>
  async ({ formData, value }) => {
    const time = clock ? await value.serverTime() : now()
    for (const key of listOf(keys)) formData[key] = time
  }
