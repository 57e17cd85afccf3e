import { mount } from '@vue/test-utils'
import { Picker } from 'vant'
import { expect, test } from 'vitest'
import { nextTick } from 'vue'
import { rowsMove } from './taps'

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

test('each tap on a wheel turns it, whatever value it meets', async () => {
  const wheel = mount(Picker, {
    props: { columns: ['一月', '二月', '三月'].map(text => ({ text, value: text })) },
    attachTo: document.body,
  })
  const begin = (clock += 10_000)
  for (const [n, value] of wheel.findAll('li').entries()) {
    tap(value.element, begin + n * 200)
    await nextTick()
  }
  expect(wheel.emitted('change')).toMatchObject([[{ selectedValues: ['二月'] }], [{ selectedValues: ['三月'] }]])
  wheel.unmount()
})

test('of a list that a row leaves, those that move take no tap before that could be seen, nor the second of such a tap', async () => {
  document.body.innerHTML = `<div>${'<p class="paged-row"><button></button></p>'.repeat(4)}</div>`
  const list = document.querySelector('div')!
  for (const row of list.children) row.getBoundingClientRect = () => new DOMRect(0, [...list.children].indexOf(row) * 96)
  const [first, above, second, below] = document.querySelectorAll('button') as unknown as [Element, Element, Element, Element]
  async function leave(row: Element) {
    rowsMove(list)
    row.parentElement!.remove()
    const isTaken = tap(below, (clock += 10_000), { x: 60 })
    await new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))
    return isTaken
  }
  // Under another page nobody sees it.
  list.className = 'page-under'
  expect([await leave(first), tap(below, performance.now() + 100, { x: 120 })]).toEqual([true, true])
  list.className = ''
  expect(await leave(second)).toBe(false)
  const seen = performance.now()
  expect(tap(above, seen + 100, { x: 120 })).toBe(true)
  expect([300, 600, 800].map(later => tap(below, seen + later))).toEqual([false, false, true])
  expect(tap(below, seen + 300, { detail: 0 })).toBe(true)
})
