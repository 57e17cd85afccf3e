import { type Holds, orElse, type Shared } from '@/flow'

/**
 * Gives fields the options under the one chosen in `parent`, where a list that does not come is no reason to hold up the request:
 * after a refusal the next field is asked for, without any reply the rest keep their lists.
 */
export const offerUnder =
  <V extends string, K extends string>(
    parent: V,
    children: readonly K[],
  ): Shared<Holds<V> & { loadOptions: (key: K, under: string) => Promise<void> }> =>
  ({ formData, loadOptions }) => {
    const loadAll = async () => {
      for (const child of children) await orElse(loadOptions(child, formData[parent]), undefined)
    }
    return orElse(loadAll(), undefined, 'failed')
  }

/** The same as watchers for the lower levels of the parent's own tree, which would otherwise begin by offering its top level. */
export const offerLowerLevels = <V extends string, K extends string>(parent: V, children: readonly K[]) => [
  ({ opening, setOptions }: { opening: boolean; setOptions: (key: K, options: []) => void }) => {
    if (opening) for (const child of children) setOptions(child, [])
  },
  offerUnder(parent, children),
]
