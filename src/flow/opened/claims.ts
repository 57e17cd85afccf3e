import { shallowReactive, toRaw } from 'vue'
import { alike, type Values } from '../records'
import type { Arrived } from './arrived'
import { differs } from './entries'

/** What a rule that opens the request would put over a stored value. */
interface Claim {
  record: Values
  /** The table of that row. */
  table?: string
  key: string
  value: unknown
  /** The stored value stands, since it may be somebody's entry. Missing where the rule has the last word in any round. */
  isKept?: boolean
}

/** What is read beside a value: one that stood there before, or that rules would put there. */
export interface Aside {
  words: string
  values: Values
}

/**
 * What the opening of a request that has come back makes of its values. The applicant may have corrected anything, so what was worked out is
 * worked out anew, and what was entered stays; both are seen.
 */
export class Claims {
  /** The screen follows them: what was halted on opening may end much later. */
  private readonly claims = shallowReactive(new Map<Values, Map<string, Claim>>())

  constructor(
    private readonly arrived: Arrived,
    /** Who has opened the request. */
    private readonly reader: string,
  ) {}

  /** Whether something is stored there that the correction may have made wrong. */
  concerns(record: Values, key: string): boolean {
    const { arrived } = this
    return arrived.isReturned && arrived.isSaved(record, key) && arrived.holds(record, key)
  }

  note(claim: Claim) {
    const record = toRaw(claim.record)
    if (!this.concerns(record, claim.key)) return
    const claims = this.claims.get(record) ?? shallowReactive(new Map<string, Claim>())
    this.claims.set(record, claims.set(claim.key, claim))
  }

  /** What the approver has changed since calls for another value. */
  revise(record: Values, key: string, value: unknown) {
    const claims = this.claims.get(record)
    const claim = claims?.get(key)
    if (claim) claims!.set(key, { ...claim, value })
  }

  /**
   * Values that are to be others after all: a rule has opened a field only after it had written there, so that somebody may have entered what
   * stood there, or has hidden one. `restyled` are the rows of which rules have said how they show, or `undefined` for anything else.
   */
  *overturned(restyled: Set<Values | undefined>): Iterable<Claim> {
    for (const record of restyled.has(undefined) ? this.claims.keys() : (restyled as Set<Values>))
      for (const claim of this.claims.get(record)?.values() ?? []) {
        const { key, value } = claim
        const held = this.arrived.held(record, key)
        const isKept = !this.arrived.isOutdated(key, record)
        if (claim.isKept === undefined || isKept === claim.isKept || differs(record[key], isKept ? value : held)) continue
        claim.isKept = isKept
        yield { ...claim, value: isKept ? held : value }
      }
  }

  /** What stands beside a field's value. Of an entry that he has changed himself, nothing; nor of whose turn it was before his own. */
  aside(of: Values, key: string): Aside | undefined {
    const [record, name] = [toRaw(of), `${key}_name`]
    const claims = this.claims.get(record)
    const claim = claims?.get(key)
    if (!claim || claim.value === this.reader) return
    const held = this.arrived.held(record, key)
    const isSame = alike(of[key], held)
    if (!claim.isKept) return isSame ? undefined : { words: '退回前', values: { [key]: held, [name]: this.arrived.held(record, name) } }
    // That rules would empty it, as after each new choice, tells nothing of what belongs there.
    if (isSame && claim.value && !alike(claim.value, held))
      return { words: '按现在的申请应为', values: { [key]: claim.value, [name]: claims!.get(name)?.value } }
  }
}
