import type * as catalogue from '../../gateway/lookups'
import type { Statement } from '../../gateway/lookup'

type Shared = typeof catalogue.shared
/** The look-ups of a form: those of `gateway/lookups/<table>.ts` and the shared ones. */
type LookupsOf<T extends string> = T extends keyof typeof catalogue ? (typeof catalogue)[T] & Shared : Shared
type Named<M, Kind extends string> = {
  [K in keyof M as M[K] extends (...values: any) => Statement<Kind, any> ? K : never]: M[K] extends (
    ...values: infer V
  ) => Statement<Kind, infer Result>
    ? (...values: V) => Promise<Result>
    : never
}

export interface Lookups<T extends string> {
  /** Records of the server, none when nothing is found. */
  find: Named<LookupsOf<T>, 'rows'>
  /** One text of the server. */
  value: Named<LookupsOf<T>, 'value'>
  /** A change on the server. */
  update: Named<LookupsOf<T>, 'update'>
}
