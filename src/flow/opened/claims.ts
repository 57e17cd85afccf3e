import { toRaw } from 'vue'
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
  private readonly claims = new Map<Values, Map<string, Claim>>()

  constructor(private readonly arrived: Arrived) {}

  note(claim: Claim) {
    const [{ arrived, claims }, record] = [this, toRaw(claim.record)]
    if (!arrived.isReturned || !arrived.isSaved(record, claim.key) || !arrived.holds(record, claim.key)) return
    claims.set(record, (claims.get(record) ?? new Map<string, Claim>()).set(claim.key, claim))
  }

  /**
   * Values that are to be others after all: a rule has opened a field only after it had written there, so that somebody may have entered what
   * stood there, or has hidden one.
   */
  *overturned(): Iterable<Claim> {
    for (const [record, claims] of this.claims)
      for (const claim of claims.values()) {
        const { key, value } = claim
        const held = this.arrived.held(record, key)
        const isKept = !this.arrived.isOutdated(key, record)
        if (claim.isKept === undefined || isKept === claim.isKept || differs(record[key], isKept ? value : held)) continue
        claim.isKept = isKept
        yield { ...claim, value: isKept ? held : value }
      }
  }

  /** What stands beside a field's value. Of an entry that he has changed himself, nothing. */
  aside(of: Values, key: string): Aside | undefined {
    const [record, name] = [toRaw(of), `${key}_name`]
    const claims = this.claims.get(record)
    const claim = claims?.get(key)
    if (!claim) return
    const held = this.arrived.held(record, key)
    const isSame = alike(of[key], held)
    if (!claim.isKept) return isSame ? undefined : { words: '退回前', values: { [key]: held, [name]: this.arrived.held(record, name) } }
    // That rules would empty it, as after each new choice, tells nothing of what belongs there.
    if (isSame && claim.value && !alike(claim.value, held))
      return { words: '按现在的申请应为', values: { [key]: claim.value, [name]: claims!.get(name)?.value } }
  }
}
