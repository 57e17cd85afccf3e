/*
 * Tests `parseNames` on text alone, without touching the names file.
 */
import { expect, test } from 'vitest'
import { parseNames } from './names'

const line = { form: 'uf_a', place: '', what: 'column', app: 'uf_a.amount', label: '金额', company: 'je' }
const rows = (...lines: object[]) => `[\n${lines.map(entry => JSON.stringify(entry)).join(',\n')}\n]\n`

test('reads the names as an editor leaves them, and refuses what a run would lose', () => {
  // A leading byte order mark and Windows line ends must not matter.
  expect(parseNames(`\uFEFF${rows(line).replaceAll('\n', '\r\n')}`)).toEqual([line])
  const { company, ...rest } = line
  expect(() => parseNames(rows(line, { ...rest, compny: company }))).toThrow(/company.*"compny":"je"/)
  expect(() => parseNames(rows(line, line, line).replace('},\n{', '}\n{'))).toThrow('第 3 行')
})
