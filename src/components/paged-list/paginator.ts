import { reactive } from 'vue'

export interface Paginator<Row> {
  /** Tells a row from the others. */
  key: (row: Row) => PropertyKey
  /** May be changed in place. */
  rows: Row[]
  status: 'more' | 'loading' | 'ended' | 'failed'
  /** The rows answer an earlier question, and the new ones are on their way. */
  stale: boolean
  /** How often all rows were replaced. */
  renewals: number
  /** Loads what follows, or tries again what failed. */
  next(): Promise<void>
  /** Asks the same again from the start; the rows stay until the new ones arrive. */
  refresh(): Promise<void>
  /** The question has changed, by a word or a filter: the rows go, also when the new ones fail to come. */
  reset(): Promise<void>
  /** Takes rows away that have left the server's list, by their keys. */
  remove(...keys: PropertyKey[]): void
}

interface Settings<Row> {
  key: (row: Row) => PropertyKey
  size?: number
  /** For a server whose pages are not always full: only one with fewer rows than this is the last. */
  shortest?: number
}

/** Reads a list page by page. `load` fails by throwing; a page shorter than `size` is the last one. */
export function paginator<Row extends object>(
  load: (page: number, size: number) => Promise<Row[]>,
  { key, size = 20, shortest = size }: Settings<Row>,
): Paginator<Row> {
  let latest = 0
  /** How far the server's list has been read. Rows that left it moved the rest up. */
  let read = 0
  /** Rows that left since the latest request was sent: its answer may still hold them. */
  const gone = new Set<PropertyKey>()

  async function ask(page: number, replace = false) {
    const mine = ++latest
    gone.clear()
    list.status = 'loading'
    try {
      const found = await load(page, size)
      if (mine !== latest) return
      const kept = replace ? [] : list.rows
      const known = new Set([...gone, ...kept.map(key)])
      list.rows = [...kept, ...found.filter(row => !known.has(key(row)))]
      if (replace) list.renewals++
      read = page * size - gone.size
      list.status = found.length < shortest ? 'ended' : 'more'
    } catch (fault) {
      if (mine !== latest) return
      console.log('列表加载失败', fault)
      if (list.stale) list.rows = []
      list.status = 'failed'
    }
    list.stale = false
  }

  const list = reactive({
    key,
    rows: [],
    status: 'more',
    stale: false,
    renewals: 0,
    next: () => ask(Math.floor(read / size) + 1),
    refresh: () => ask(1, true),
    reset() {
      read = 0
      list.stale = true
      return ask(1, true)
    },
    remove(...keys) {
      const left = list.rows.filter(row => !keys.includes(key(row)))
      read = Math.max(read - (list.rows.length - left.length), 0)
      for (const one of keys) gone.add(one)
      list.rows = left
    },
  } as Paginator<Row>) as Paginator<Row>
  return list
}
