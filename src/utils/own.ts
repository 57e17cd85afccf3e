/** What a table has under a name that came from outside, such as an address: `constructor` and its like are in none. */
export const own = <Value>(table: Readonly<Record<string, Value>>, name = ''): Value | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined
