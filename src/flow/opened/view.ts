/** What shows in one place. */
export interface Seen {
  key: string
  label: string
  value: unknown
  /** What is read in its place, where it is an id. */
  name?: string
  tips?: string
}
interface Line {
  id: string
  cells: Seen[]
}
interface Table {
  key: string
  label: string
  lines: Line[]
}
/** All that the approver sees. */
export interface View {
  fields: Seen[]
  tables: Table[]
}

/** A value as one among several in a message: without markup, and no longer than leaves the others in sight. */
export function inShort(value: unknown): string {
  const text = String(value ?? '')
    .replaceAll(/(<\/?[a-z][^>]*>|&nbsp;|\s)+/gi, ' ')
    .trim()
  return text.length > 40 ? `${text.slice(0, 40)}…` : text || '空'
}

const same = (a: Seen, b: Seen) => a.value === b.value && a.name === b.name && a.label === b.label && a.tips === b.tips
const textOf = ({ name, value }: Seen) => inShort(name || value)

/** A change in words for the approver. */
export interface Change {
  /** Tells its place from others of the same name. */
  place: string
  where: string
  was?: string
  is: string
}
export const wordsOf = ({ where, was, is }: Change) => `${where}：${was ? `${was} → ` : ''}${is}`

/** What these changes come to, one after the other. */
export function together(changes: Change[]): Change[] {
  const places = new Map<string, Change>()
  for (const change of changes)
    places.set(change.place, { ...change, ...(places.has(change.place) && { was: places.get(change.place)!.was }) })
  return [...places.values()].filter(({ was, is }) => was !== is)
}

function changesOf(before: Seen[], now: Seen[], line = { place: '', where: '' }): Change[] {
  const placeOf = ({ key, label }: Seen) => ({ place: `${line.place} ${key}`, where: line.where + label })
  const old = new Map(before.map(seen => [seen.key, seen]))
  const changes = now.flatMap((seen): Change[] => {
    const earlier = old.get(seen.key)
    old.delete(seen.key)
    if (earlier && same(earlier, seen)) return []
    const [was, is] = [earlier && textOf(earlier), textOf(seen)]
    return [{ ...placeOf(seen), ...(was === is ? { is: '有变化' } : { was, is }) }]
  })
  return [...changes, ...[...old.values()].map(seen => ({ ...placeOf(seen), is: '不再显示' }))]
}

const isBlank = ({ cells }: Line) => cells.every(({ value }) => !value)

/** The earlier line of each: by their ids, and of those that were not stored by then by what they show, or else in their order. */
function earlierLines(before: Line[], now: Line[]): Map<Line, Line> {
  const found = new Map<Line, Line>()
  const free = new Set(before)
  const looksLike = (old: Line, line: Line) => !changesOf(old.cells, line.cells).length
  const sharesValue = (old: Line, line: Line) =>
    line.cells.some(cell => cell.value && old.cells.some(seen => seen.key === cell.key && same(seen, cell)))
  const ways = [
    (old: Line, line: Line) => !!line.id && old.id === line.id,
    (old: Line, line: Line) => !(old.id && line.id) && looksLike(old, line),
    (old: Line, line: Line) => !old.id && !line.id,
    // It was stored meanwhile, and corrected. One that has nothing in common with it is another.
    (old: Line, line: Line) => !old.id && !!line.id && sharesValue(old, line),
  ]
  for (const isSame of ways)
    for (const line of now) {
      const old = found.has(line) ? undefined : [...free].find(old => isSame(old, line))
      if (old) found.set(line, old)
      if (old) free.delete(old)
    }
  return found
}

function changesOfTable(before: Table | undefined, { key, label, lines }: Table): Change[] {
  if (!before) return [{ place: key, where: label, is: '新显示' }]
  const earlier = earlierLines(before.lines, lines)
  const kept = new Set(earlier.values())
  const isGone = (line: Line) => !kept.has(line) && !isBlank(line)
  const placeOf = (line: string) => ({ place: `${key} ${line}`, where: label + line })
  return [
    ...lines.flatMap((line, n) => {
      const old = earlier.get(line)
      if (old) return changesOf(old.cells, line.cells, placeOf(`第${n + 1}行的`))
      return isBlank(line) ? [] : [{ ...placeOf(`第${n + 1}行`), is: '新增' }]
    }),
    ...before.lines.flatMap((line, n) => (isGone(line) ? [{ ...placeOf(`原第${n + 1}行`), is: '已删除' }] : [])),
  ]
}

/** What differs between two views. */
export function changesBetween(before: string, now: string): Change[] {
  if (before === now) return []
  const [old, fresh] = [before, now].map(view => JSON.parse(view)) as [View, View]
  const gone = old.tables.filter(({ key }) => !fresh.tables.some(table => table.key === key))
  return [
    ...changesOf(old.fields, fresh.fields),
    ...fresh.tables.flatMap(table =>
      changesOfTable(
        old.tables.find(({ key }) => key === table.key),
        table,
      ),
    ),
    ...gone.map(({ key, label }) => ({ place: key, where: label, is: '不再显示' })),
  ]
}
