import { readdirSync, readFileSync } from 'node:fs'
import { expect, test, vi } from 'vitest'

test('old engines get the methods that newer ones have', async () => {
  const { ofLists } = await import('./oldPhones')
  const atMostTwo = (value: number) => value <= 2
  const calls: [keyof typeof ofLists, ...unknown[]][] = [
    ['at', 0],
    ['at', -1],
    ['at', 1.7],
    ['at', 4],
    ['at', -5],
    ['at', Number.NaN],
    ['findLast', atMostTwo],
    ['findLast', () => false],
    ['findLastIndex', atMostTwo],
    ['findLastIndex', () => false],
    ['toReversed'],
    ['toSorted'],
    ['toSorted', (a: number, b: number) => a - b],
    ['toSpliced', 1],
    ['toSpliced', 1, 2, 7, 8, 9],
    ['with', 0, 7],
    ['with', -1, 7],
  ]
  const list = [3, 1, 20, 2]
  for (const [name, ...rest] of calls) {
    const native = (list[name] as (...rest: unknown[]) => unknown)(...rest)
    expect((ofLists[name] as (...rest: unknown[]) => unknown).apply(list, rest), `${name}(${rest.join()})`).toEqual(native)
  }
  expect(list).toEqual([3, 1, 20, 2])
  expect(() => ofLists.with.call(list, 4, 7)).toThrow(RangeError)
})

test('in old engines, too, what is inert takes neither a tap nor a key', async () => {
  delete (HTMLElement.prototype as { inert?: boolean }).inert
  vi.resetModules()
  await import('./oldPhones')
  document.body.innerHTML = '<div><input></div>'
  const [form, field] = [document.querySelector('div')!, document.querySelector('input')!]
  field.focus()
  expect(document.activeElement).toBe(field)
  Object.assign(form, { inert: true })
  expect([document.activeElement, form.style.pointerEvents]).toEqual([document.body, 'none'])
  field.focus()
  expect(document.activeElement).toBe(document.body)
  Object.assign(form, { inert: false })
  field.focus()
  expect([document.activeElement, form.style.pointerEvents]).toEqual([field, ''])
})

/** An old engine drops a whole rule for one of these, and a whole file for the last. The type checker sees none of them. */
const newerStyle =
  /:has\(|:focus-visible|color-mix\(|light-dark\(|oklch\(|\d[dsl]v[hw]\b|@(container|layer|scope|property)\b|\b(aspect-ratio|translate|scale|rotate):/
const newerExpression = /\(\?<[=!]/

test('no source uses styles or expressions that old engines lack, unless it asks for them with `@supports`', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    name => /\.(vue|css|ts)$/.test(name) && !/\.(test|server)\.ts$/.test(name),
  )
  const found = files.flatMap(file => {
    const text = readFileSync(`src/${file}`, 'utf8')
    const styles = file.endsWith('.css') ? text : text.slice(text.indexOf('<style'))
    const asked = file.endsWith('.ts') ? '' : styles.replaceAll(/^@supports[^]*?^\}/gm, '')
    return [newerStyle.exec(asked), newerExpression.exec(text)].flatMap(match => (match ? `${file}: ${match[0]}` : []))
  })
  expect(files.length).toBeGreaterThan(100)
  expect(found).toEqual([])
})
