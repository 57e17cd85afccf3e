/*
 * Holds the documents against the code, so that a new endpoint or setting without a mention fails
 * a test.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { endpoints, openEndpoints } from '@gateway/endpoints'

const missingIn = (file: string, names: string[]) => {
  const text = readFileSync(file, 'utf8')
  // The name must end at a backtick and follow a backtick, slash or dot: `config.basePath` in
  // backticks counts, a longer word containing it doesn't.
  return names.filter(name => !new RegExp(`[\`/.]${name}\``).test(text))
}

test('a search of the guide finds every endpoint', () => {
  expect(missingIn('docs/gateway.md', Object.keys({ ...endpoints, ...openEndpoints }))).toEqual([])
})

test('the README names every setting', () => {
  const keys = [...readFileSync('src/config/index.ts', 'utf8').matchAll(/^ {2}(\w+):/gm)].map(([, key]) => key!)
  // Without this, a pattern that found no keys would pass.
  expect(keys).toContain('basePath')
  expect(missingIn('README.md', keys)).toEqual([])
})
