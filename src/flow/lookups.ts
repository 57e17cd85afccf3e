import type { Statement } from '@gateway/lookup'
import type * as shared from '@gateway/lookups/shared'

/** The look-ups of a form: those of its `lookups.server.ts`, and the shared ones of other names. */
type LookupsOf<L> = L & Omit<typeof shared, keyof L>
type Named<M, Kind extends string> = {
  [K in keyof M as M[K] extends (...values: any) => Statement<Kind, any> ? K : never]: M[K] extends (
    ...values: infer V
  ) => Statement<Kind, infer Result>
    ? (...values: V) => Promise<Result>
    : never
}

export interface Lookups<L> {
  /** Records of the server, none when nothing is found. */
  find: Named<LookupsOf<L>, 'rows'>
  /** One text of the server. */
  value: Named<LookupsOf<L>, 'value'>
  /** A change on the server. */
  update: Named<LookupsOf<L>, 'update'>
}
