/** The letters that names begin with, none with I, U or V; and the first character, by pronunciation, that begins with each. */
const letters = 'ABCDEFGHJKLMNOPQRSTWXYZ'.split('')
const firsts = '阿八嚓咑妸发旮哈丌咔垃妈拏噢妑七呥仨他穵夕丫帀'.split('')
const { compare } = new Intl.Collator('zh-Hans-u-co-pinyin')

/** The letter under which a name stands in a list. */
function initial(name: string): string {
  if (/^[a-z]/i.test(name)) return name[0]!.toUpperCase()
  return letters[firsts.findLastIndex(first => compare(first, name) <= 0)] ?? '#'
}

/** A list cut into sections by initials. */
export function sections<Entry extends { name: string }>(entries: Entry[]) {
  const lists = new Map<string, Entry[]>()
  for (const entry of entries.toSorted((a, b) => compare(a.name, b.name))) {
    const letter = initial(entry.name)
    lists.set(letter, [...(lists.get(letter) ?? []), entry])
  }
  return [...lists].map(([name, list]) => ({ name, list }))
}
