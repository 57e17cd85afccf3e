import { onAnyFailure } from '../ended'
import { listOf } from '../definition/form'
import type { List } from '../definition/page'
import type { AnyForm, Flags, Holds, Shared } from './needs'
import { casesOf, holds, type Wanted } from './options'

type Flag = keyof Flags<never>

/** Sets a flag on some of the keys, and takes it from the others. */
function switchTo<K>(page: Flags<K>, flag: Flag, on: K[], all: K[]) {
  for (const key of all) page[flag](key, on.includes(key))
}

const when =
  (flag: Flag) =>
  <V extends string, K extends string, O extends string = never>(
    key: V,
    wanted: Wanted,
    keys: List<K>,
    otherwise?: List<O>,
  ): Shared<Holds<V> & Flags<K | O>> =>
  page => {
    const [these, others] = [listOf(keys), listOf(otherwise)]
    switchTo<K | O>(page, flag, holds(page.formData[key], wanted) ? these : others, [...these, ...others])
  }

/** Shows the keys while a field holds the wanted value, else hides them and shows the others. */
export const showWhen = when('show')
/** The same for being required. */
export const requireWhen = when('require')
/** The same for being open. */
export const editWhen = when('edit')

type KeysIn<X> = X extends readonly (infer K)[] ? K : X

const by =
  (flag: Flag) =>
  <V extends string, const C extends Record<string, List<string>>, O extends string = never>(
    key: V,
    cases: C,
    otherwise: readonly O[] | 'keep' = [],
  ): Shared<Holds<V> & Flags<KeysIn<C[keyof C]> | O>> =>
  page => {
    const found = casesOf<List<string>>(page.formData[key], cases)
    if (!found.length && otherwise === 'keep') return
    const others = otherwise === 'keep' ? [] : [...otherwise]
    switchTo<any>(page, flag, found.length ? found.flat() : others, [...Object.values(cases).flat(), ...others])
  }

/** Shows the keys of the chosen options and hides those of the rest. Without a case the last keys show, or with 'keep' nothing changes. */
export const showBy = by('show')
/** The same for being required. */
export const requireBy = by('require')

type Labels = Record<string, string>
type KeysOf<X> = X extends unknown ? keyof X : never

/** Labels by the chosen option, over the labels that hold otherwise. */
export const labelBy =
  <V extends string, const C extends Record<string, Labels>, const O extends Labels = {}>(
    key: V,
    cases: C,
    otherwise?: O,
  ): Shared<Holds<V> & Flags<KeysOf<C[keyof C] | O>> & { label: (texts: {}) => void }> =>
  ({ formData, label }) =>
    label(Object.assign({}, otherwise, ...casesOf(formData[key], cases)))

/** Has a choice, and others whose options lie under its own. */
type Cascading<V extends string, K> = Holds<V> &
  Pick<AnyForm, 'opening'> & {
    loadOptions: (key: K, under: string) => Promise<void>
    levels: (upper: V, lower: K[]) => void
    clear: (keys: never) => void
  }

/**
 * Gives fields the options under the one chosen in `parent`. With 'clear', the approver's choice of another parent empties them.
 * A list that does not come holds nothing up, and is asked for again.
 */
export const cascade =
  <V extends string, K extends string>(parent: V, children: List<K>, old?: 'clear'): Shared<Cascading<V, K>> =>
  async ({ formData, loadOptions, levels, clear, opening }) => {
    if (old) clear(children as never)
    if (opening) levels(parent, listOf(children))
    await Promise.all(listOf(children).map(child => onAnyFailure(loadOptions(child, formData[parent]), undefined)))
  }
