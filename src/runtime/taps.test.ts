import { expect, test } from 'vitest'
import { rowsMoved } from './taps'

test('a tap that began where the screen took none does not end on what shows there by then', () => {
  const taps: string[] = []
  const place = (name: string) => {
    const element = Object.assign(document.createElement('button'), { className: name })
    element.addEventListener('click', () => taps.push(name))
    return document.body.appendChild(element)
  }
  const [shield, below] = [place('tap-shield'), place('below')]
  for (const began of [shield, below]) {
    began.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
    below.click()
    taps.push('next')
  }
  expect(taps).toEqual(['next', 'below', 'next'])
})

/** Taps at a time in milliseconds; true when it hits. */
function tap(target: Element, at: number, { x = 0, detail = 1 } = {}) {
  const click = new MouseEvent('click', { bubbles: true, cancelable: true, detail, clientX: x })
  Object.defineProperty(click, 'timeStamp', { value: at })
  return target.dispatchEvent(click)
}
const button = (words: string) => Object.assign(document.createElement('button'), { textContent: words })

let clock = performance.now()
test.each<[string, (first: Element) => Element, boolean, number?, { x?: number; detail?: number }?]>([
  ['the same button', first => first, true],
  ['the same button with other words', first => Object.assign(first, { textContent: '确认' }), false],
  ['what has come to its place', () => document.body.appendChild(button('同意')), false],
  ['that a moment later', () => document.body.appendChild(button('同意')), true, 500],
  ['that by a key', () => document.body.appendChild(button('同意')), true, 200, { detail: 0 }],
  ['what lies elsewhere', () => document.body.appendChild(button('同意')), true, 200, { x: 60 }],
])('the second of two taps on %s', (_, change, hits, later = 200, settings = {}) => {
  const begin = (clock += 10_000)
  const first = document.body.appendChild(button('下一步'))
  expect(tap(first, begin)).toBe(true)
  expect(tap(change(first), begin + later, settings)).toBe(hits)
})

test('a list whose rows have moved takes no tap on one before that could be seen, nor the second of such a tap', async () => {
  document.body.innerHTML = '<div><div class="paged-row"><button></button></div></div>'.repeat(2)
  const [row, other] = document.querySelectorAll('button') as unknown as [Element, Element]
  rowsMoved(document.querySelector('div')!)
  const drawn = new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))
  const begin = performance.now()
  expect([tap(row, begin + 9000), tap(other, begin + 9000, { x: 60 })]).toEqual([false, true])
  await drawn
  const seen = performance.now()
  const taps = [300, 600].map(later => tap(row, seen + later))
  expect([...taps, tap(row, seen + 800)]).toEqual([false, false, true])
  rowsMoved(document.querySelector('div')!)
  expect(tap(row, seen + 9000, { detail: 0 })).toBe(true)
})
