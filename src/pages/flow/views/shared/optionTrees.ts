import { cascade, type Cascading, onAnyFailure, onRefusalOnly, type Shared } from '@/flow'

/**
 * A `cascade` in which a list that does not come is no reason to hold up the request:
 * after a refusal the next field is asked for, without any reply the rest keep their lists.
 */
export const offerUnder =
  <V extends string, K extends string>(parent: V, children: readonly K[]): Shared<Cascading<V, K>> =>
  page => {
    const loadOptions = (key: K, under: string) => onRefusalOnly(page.loadOptions(key, under), undefined)
    return onAnyFailure(Promise.resolve(cascade(parent, children)({ ...page, loadOptions })), undefined)
  }
