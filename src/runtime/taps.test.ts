import { expect, test } from 'vitest'
import './taps'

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
