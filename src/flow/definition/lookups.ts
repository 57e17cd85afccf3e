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

/** A look-up by its name, with the values to bind. */
export interface Question {
  queryName: string
  params: unknown[]
}
/** Look-ups that are named now and asked later. */
type Asked<M> = { [K in keyof M]: M[K] extends (...values: infer V) => unknown ? (...values: V) => Question : never }

/** `questions.name(a, b)` is the question for that look-up. */
export const questions: any = new Proxy(
  {},
  {
    get:
      (_, queryName: string) =>
      (...params: unknown[]): Question => ({ queryName, params }),
  },
)

export interface Lookups<L> {
  /** Records of the server, none when nothing is found. */
  find: Named<LookupsOf<L>, 'rows'>
  /** One text of the server. */
  value: Named<LookupsOf<L>, 'value'>
  /** A change on the server. */
  update: Named<LookupsOf<L>, 'update'>
  /** Several texts in one call, in the order of the questions. */
  valueList(ask: (lookups: Asked<Named<LookupsOf<L>, 'value'>>) => Question[]): Promise<string[]>
  /** Several changes in one call: all of them or none. It takes the place of what the request has booked, so an empty list is sent too. */
  updateList(ask: (updates: Asked<Named<LookupsOf<L>, 'update' | 'booking'>>) => Question[]): Promise<void>
}
