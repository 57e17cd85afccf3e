/** A statement with its bound values; a look-up is a function that returns one. */
export interface Statement<Kind extends string, Result> {
  kind: Kind
  text: string
  values: unknown[]
  result?: Result
  /** Of an update: see `updateOnce` and `updateIfAny`. */
  manner?: 'once' | 'ifAny'
}

/** Stands for the request that asks. */
export const thisRequest = Symbol('request')

/** `b.banknumber` and `sum(x) as total` give the columns `banknumber` and `total`. */
type ColumnName<C extends string> = C extends `${string} as ${infer Name}`
  ? ColumnName<Name>
  : C extends `${string}.${infer Name}`
    ? ColumnName<Name>
    : C

const bind = <Kind extends string>(kind: Kind, start: string, parts: TemplateStringsArray, values: unknown[]) => ({
  kind,
  text:
    start +
    parts.reduce((text, part, n) => {
      const value = values[n - 1]
      return text + (Array.isArray(value) ? `(${value.map(() => '?').join()})` : '?') + part
    }),
  values: values.flat(),
})

/** Records: the columns, then the statement from `from` on. */
export const rows =
  <const C extends string[]>(...columns: C) =>
  (parts: TemplateStringsArray, ...values: unknown[]): Statement<'rows', Record<ColumnName<C[number]>, string>[]> =>
    bind('rows', `select ${columns.join(', ')} `, parts, values)

/** One text, empty when nothing is found. */
export const value = (parts: TemplateStringsArray, ...values: unknown[]): Statement<'value', string> => bind('value', '', parts, values)

/** A change on the server. It has failed when it meets no row. Each attempt to submit may repeat it. */
export const update = (parts: TemplateStringsArray, ...values: unknown[]): Statement<'update', void> => bind('update', '', parts, values)

/** One that adds to a value or inserts a row: asked again with the same values at the same node of a request, it is done already. */
export const updateOnce: typeof update = (...statement) => ({ ...update(...statement), manner: 'once' })

/** One for which there may be no row. */
export const updateIfAny: typeof update = (...statement) => ({ ...update(...statement), manner: 'ifAny' })
