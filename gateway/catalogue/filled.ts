import { consequences, type Name, type columnsIn } from './names'

/** A line of the names file. It is the company's work: whatever was filled in stays, also when the app doesn't ask for it any more. */
export type Line = Omit<Name, 'without'> & { without?: string }

const notAsked = '应用已不再需要'
const keyOf = ({ form, what, app }: Line) => [form, what, app].join(' ')
const rank = ({ without }: Line) => consequences.findIndex(consequence => consequence === without) + 1 || Infinity

function groupsOf(lines: Line[], nameOf: (line: Line) => string): Map<string, Line[]> {
  const groups = new Map<string, Line[]>()
  for (const line of lines) groups.set(nameOf(line), [...(groups.get(nameOf(line)) ?? []), line])
  return groups
}

/** The names to give, the most pressing first, each with what was filled in before. Forms that are left out keep their lines as they are. */
export function merge(written: Line[], wanted: Name[], isLeftOut: (form: string) => boolean): Line[] {
  const filled = groupsOf(
    written.filter(({ form, company }) => company && !isLeftOut(form)),
    keyOf,
  )
  const asked = wanted.flatMap((name): Line[] => {
    // A company may have several layouts for one of ours.
    const lines = filled.get(keyOf(name))
    filled.delete(keyOf(name))
    return lines?.map(({ company }) => ({ ...name, company })) ?? [name]
  })
  const kept = written.filter(({ form }) => isLeftOut(form))
  const byRank = (one: Line, other: Line) =>
    rank(one) === rank(other) ? Number(one.form > other.form) - Number(one.form < other.form) : rank(one) - rank(other)
  return [...[...asked, ...kept].toSorted(byRank), ...[...filled.values()].flat().map(line => ({ ...line, without: notAsked }))]
}

/** What a gateway can't do with the lines that are filled in. */
export function doubtsAbout(lines: Line[], columns: ReturnType<typeof columnsIn>): string[] {
  const filled = lines.filter(({ company }) => company)
  // Forms share sub-tables, and one may know a column that another guesses.
  const given = new Set(columns.filter(({ known }) => known === 'given').map(({ form, table, column }) => `${form} ${table}.${column}`))
  const tell = ({ form, app, company }: Line) => `${form} 的 ${app} → ${company}`
  const tableOf = ({ app }: Line) => app.split('.')[0]!
  const faultOf = (line: Line) => {
    if (line.without === notAsked) return notAsked
    if (/\s/.test(line.company)) return '含有空格'
    if (line.what !== 'column') return
    if (line.company.includes('.')) return '列名前不写表名'
    if (['id', 'requestid'].includes(line.company) || given.has(`${line.form} ${tableOf(line)}.${line.company}`))
      return '应用已按原名使用这一列'
  }
  const several = (nameOf: (line: Line) => string, without: Name['what'][]) =>
    [
      ...groupsOf(
        filled.filter(({ what }) => !without.includes(what)),
        nameOf,
      ).values(),
    ].filter(group => group.length > 1)
  return [
    ...filled.flatMap(line => (faultOf(line) ? [`不能使用：${tell(line)}（${faultOf(line)}）`] : [])),
    ...several(keyOf, ['layout']).map(group => `填了几个名称，只用第一个：${group.map(tell).join('；')}`),
    // Many fields share a list.
    ...several(line => [line.form, line.what, line.what === 'column' && tableOf(line), line.company].join(' '), ['list']).map(
      group => `同一名称用了几次：${group.map(tell).join('；')}`,
    ),
  ]
}
