/** Ways in which a call can go wrong; a dropped answer leaves the app without a reply, before or after the work was done. */
export const kinds = ['refuse', '401', 'elsewhere', '500', 'delay', 'dropBefore', 'dropAfter'] as const
export interface Failure {
  kind: (typeof kinds)[number]
  /** The endpoint; any when missing. */
  name?: string
  /** How often; once when missing. */
  times?: number
  milliseconds?: number
}

/** The switch that provokes failures, for trying how the app takes them. */
export class Failures {
  private ordered: Failure[] = []

  order(failure: Failure) {
    this.ordered.push({ times: 1, ...failure })
  }
  clear() {
    this.ordered = []
  }
  take(name: string): Failure | undefined {
    const failure = this.ordered.find(({ name: wanted }) => !wanted || wanted === name)
    if (failure && --failure.times! <= 0) this.ordered.splice(this.ordered.indexOf(failure), 1)
    return failure
  }
}
