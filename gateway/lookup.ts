/** A statement with its bound values; a look-up is a function that returns one. */
export interface Statement<Kind extends string, Result> {
  kind: Kind
  text: string
  values: unknown[]
  result?: Result
  /** Of an update: see `updateOnce` and `updateIfAny`. */
  manner?: 'once' | 'ifAny'
  /** Of a booking, whose text selects the rows: see `addTo`. */
  books?: { table: string; column: string; sign: 1 | -1; amount: unknown }
}

/** Stands for the request that asks. */
export const thisRequest = Symbol('request')
/** Stands for the signed-in user who asks. */
export const thisUser = Symbol('user')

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

/** One for a log, a message or a counter: it is done already when the last attempt asked the same. After a return it counts anew. */
export const updateOnce: typeof update = (...statement) => ({ ...update(...statement), manner: 'once' })

/** One for which there may be no row. */
export const updateIfAny: typeof update = (...statement) => ({ ...update(...statement), manner: 'ifAny' })

const booking =
  (sign: 1 | -1) =>
  (table: string, column: string, amount: string) =>
  (where: TemplateStringsArray, ...values: unknown[]): Statement<'booking', void> => ({
    ...bind('booking', `select rowid from ${table} `, where, values),
    books: { table, column, sign, amount },
  })

/**
 * Books an amount into a column of the rows that the `where` finds, and fails without one. Bookings go in the one `updateList` of their layout,
 * which takes the place of all that the request booked before: so its amounts stand once, whatever was corrected in between.
 */
export const addTo = booking(1)
export const takeFrom = booking(-1)
