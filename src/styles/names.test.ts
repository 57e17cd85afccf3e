/*
 * Searches the vue and css files under `src` for classes that stand alone at the start of a line,
 * before " {" or a comma, and reports those found in two files.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

test('no two files style the same class, or the one that loads last would have its way with both', () => {
  const owners = new Map<string, string>()
  const shared: string[] = []
  for (const file of readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name => /\.(vue|css)$/.test(name)))
    for (const [, name] of readFileSync(`src/${file}`, 'utf8').matchAll(/^(\.[\w-]+)(?: \{|,)$/gm)) {
      const owner = owners.get(name!) ?? file
      if (owner !== file) shared.push(`${name}: ${owner}, ${file}`)
      owners.set(name!, owner)
    }
  // A pattern that matched nothing would leave `shared` empty and pass unnoticed.
  expect(owners.size).toBeGreaterThan(100)
  expect(shared).toEqual([])
})
