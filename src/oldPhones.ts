/*
 * What the oldest engines lack (docs/phone.md), for whatever is loaded after it. The type checker knows these methods and no newer ones:
 * they stand in `lib` in tsconfig.json.
 */

export const ofLists = {
  at(this: any[], index: number) {
    const place = Math.trunc(index) || 0
    return this[place < 0 ? this.length + place : place]
  },
  findLast(this: any[], test: Test, self?: unknown) {
    return this[this.findLastIndex(test, self)]
  },
  findLastIndex(this: any[], test: Test, self?: unknown) {
    let index = this.length - 1
    while (index >= 0 && !test.call(self, this[index], index, this)) index--
    return index
  },
  toReversed(this: any[]) {
    return this.slice().reverse()
  },
  toSorted(this: any[], compare?: (a: any, b: any) => number) {
    return this.slice().sort(compare)
  },
  toSpliced(this: any[], ...change: [number, number, ...any[]]) {
    const copy = this.slice()
    copy.splice(...change)
    return copy
  },
  with(this: any[], index: number, value: any) {
    const copy = this.slice()
    if (!(index < this.length && index >= -this.length)) throw new RangeError(`${index}`)
    copy[index < 0 ? this.length + index : index] = value
    return copy
  },
}
type Test = (value: any, index: number, list: any[]) => unknown

function add(owner: object, methods: object) {
  for (const [name, value] of Object.entries(methods))
    if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true })
}
add(Array.prototype, ofLists)
add(Object.getPrototypeOf(Uint8Array.prototype), ofLists)
add(String.prototype, { at: ofLists.at })
add(Object, { hasOwn: (record: object, key: PropertyKey) => Object.prototype.hasOwnProperty.call(record, key) })

/** What is inert takes neither a tap nor a key. */
if (!('inert' in HTMLElement.prototype)) {
  const leave = () => {
    const { activeElement } = document
    if (activeElement?.closest('[inert]')) (activeElement as HTMLElement).blur()
  }
  Object.defineProperty(HTMLElement.prototype, 'inert', {
    get(this: HTMLElement) {
      return this.hasAttribute('inert')
    },
    set(this: HTMLElement, on: boolean) {
      this.toggleAttribute('inert', on)
      this.style.pointerEvents = on ? 'none' : ''
      leave()
    },
  })
  addEventListener('focusin', leave)
}
