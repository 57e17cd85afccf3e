import { isDeepStrictEqual } from 'node:util'
import { type Statement, thisRequest, thisUser } from '../lookup'

type Lookup = (...params: any[]) => Statement<string, unknown>

/** Where the value of a `?` comes from: a parameter of the call or one of its members, one that is a list, the server, or the text. */
export type Source = { param: number; key?: string } | { list: number } | { request: true } | { user: true } | { constant: unknown }

export interface Described {
  kind: string
  /** What the call's `params` are, in their order. */
  params: string[]
  statement: string
  values: Source[]
  manner?: Statement<string, unknown>['manner']
  books?: { table: string; column: string; sign: number; amount: Source }
}

const namesOf = (lookup: Lookup) => /^\(?([^)=]*)/.exec(String(lookup))![1]!.match(/[^,\s]+/g) ?? []

/** Calls a look-up with marks in place of values, and sees where they end up. */
function trace(lookup: Lookup): Described {
  const sources = new Map<unknown, Source>([
    [thisRequest, { request: true }],
    [thisUser, { user: true }],
  ])
  const mark = (source: { param: number; key?: string }): object => {
    const marked = new Proxy({}, { get: (_, key) => mark({ ...source, key: String(key) }) })
    sources.set(marked, source)
    return marked
  }
  const sourceOf = (value: unknown) => sources.get(value) ?? { constant: value }

  const params = namesOf(lookup)
  const { kind, text, values, manner, books } = lookup(...params.map((_, param) => mark({ param })))
  const before = text.split('?')
  return {
    kind,
    params,
    statement: text,
    values: values.map(sourceOf).map((source, n) => ('param' in source && /\bin\s*$/i.test(before[n]!) ? { list: source.param } : source)),
    manner,
    books: books && { ...books, amount: sourceOf(books.amount) },
  }
}

/** Whether the description says what the look-up does when each value is like this one. */
function holds(lookup: Lookup, { params, statement, values, books }: Described, like: (n: number) => unknown) {
  const given: any[] = params.map((_, n) => like(n))
  const sources = [...values, ...(books ? [books.amount] : [])]
  for (const [n, source] of sources.entries()) {
    if ('list' in source) given[source.list] = [like(n), like(-n)]
    else if ('key' in source)
      given[source.param] = { ...(typeof given[source.param] === 'object' && given[source.param]), [source.key!]: like(n) }
  }
  const valueOf = (source: Source) => {
    if ('param' in source) return source.key ? given[source.param][source.key] : given[source.param]
    if ('list' in source) return given[source.list]
    return 'constant' in source ? source.constant : 'request' in source ? thisRequest : thisUser
  }
  const real = lookup(...given)
  const [start, ...parts] = statement.split('?')
  const text = start + parts.map((part, n) => ('list' in values[n]! ? '(?,?)' : '?') + part).join('')
  return isDeepStrictEqual([real.text, ...real.values, ...(real.books ? [real.books.amount] : [])], [text, ...sources.flatMap(valueOf)])
}

const probes = [(n: number) => ` Text,${n}`, (n: number) => n + 0.5, () => '', () => 0, () => null, () => undefined]

/** A look-up as data. Fails for one that data can't tell: it computes on its values or chooses its text by them. */
export function describe(lookup: Lookup): Described {
  const described = trace(lookup)
  const isOpenEnded = described.params.some(name => name.startsWith('...'))
  if (isOpenEnded || !probes.every(like => holds(lookup, described, like))) throw new Error('its statement depends on its values')
  return { ...described, statement: described.statement.replaceAll(/\s*\n\s*/g, ' ').trim() }
}
