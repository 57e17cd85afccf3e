import { numberFrom } from '../chance'
import type { Person } from '../history'
import { type Names, sisters } from './names'
import type { Topic } from './topics'
import { commonKind, type Kind } from './words'

interface Facts {
  /** The same seed tells the same story. */
  seed: string
  title: string
  topic: Topic
  /** The day on which it was written. */
  day: string
  /** Whom it is about. */
  person: Person
  /** What the form's sample has for a label. */
  ownKind: (label: string) => Kind | undefined
}
/** The second of two: where somebody goes to, or who receives. */
const second = /^新|后|调入|转入|收款公司|目的地|到达/

/** What a request is about, or one row of it: all its values are taken from here, and so they agree. */
export class Story {
  declare seed: string
  declare title: string
  declare topic: Topic
  declare day: string
  declare person: Person
  declare ownKind: Facts['ownKind']
  /** What it is about in money, and how the rows of its first table share that. */
  amount = 0
  shares: number[] = []
  /** It names an amount of its own, beside taxes, limits and what is taken off. */
  hasAmount = false
  /** The place of a row in its table. */
  row?: number
  /** The line that the request has settled on in a list and its sisters, and what it was given in place of a list's names. */
  private readonly lines = new Map<Names, number>()
  private readonly given = new Map<Names, string>()
  private readonly told = new Map<Names, number>()

  constructor(facts: Facts) {
    Object.assign(this, facts)
    this.settle('省区', facts.person.unit, false)
    this.settle('中心', facts.person.centre, false)
  }

  /** The story of a row: it keeps what the request has settled, and differs from its neighbours in the rest. */
  ofRow(row: number, amount: number, person: Person, hasAmount: boolean): Story {
    return Object.assign(Object.create(this), { row, amount, person, hasAmount, shares: [] })
  }

  kindOf = (label: string) => this.ownKind(label) ?? commonKind(label)
  number = (...words: string[]) => numberFrom(this.seed, ...words)

  /** A field has this name already: the others follow it. */
  settle(label: string, name: string, alsoUnknown = true) {
    const kind = this.kindOf(label)
    if (typeof kind !== 'object' || second.test(label)) return
    const lists = sisters.get(kind) ?? [kind]
    const line = Math.max(...lists.map(names => names.indexOf(name)))
    if (line >= 0) this.lines.set(lists[0]!, line)
    else if (alsoUnknown && sisters.has(kind)) this.given.set(kind, name)
  }

  nameFrom(names: Names, label: string): string {
    const first = sisters.get(names)?.[0] ?? names
    const settled = this.lines.get(first)
    const line = settled ?? this.number(first[0]!) + (this.row ?? 0)
    if (this.row === undefined) this.lines.set(first, line)
    if (second.test(label)) return names[(line + 1) % names.length]!
    return this.given.get(names) ?? names[line % names.length]!
  }

  /** The text for a label; nothing when the label says nothing that is known. */
  text(label: string, n: number): string | undefined {
    const kind = this.kindOf(label)
    return typeof kind === 'function' ? kind(this, n) : kind && this.nameFrom(kind, label)
  }

  /** One of these sentences, and another the next time. */
  next(sentences: Names): string {
    const count = this.told.get(sentences) ?? 0
    this.told.set(sentences, count + 1)
    const sentence = sentences[(this.number(sentences[0]!) + count) % sentences.length]!
    return sentence.replaceAll(/\{(.+?)\}/g, (_, label: string) => this.text(label, 0) ?? label)
  }
}
