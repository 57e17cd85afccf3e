import { Refusal } from '../call'

/** Counts tries by name. After too many it lets none through for a while, so that nobody can guess on and on. */
export class Limit {
  private readonly counts = new Map<string, { times: number; until: number }>()
  constructor(
    private readonly most: number,
    private readonly minutes: number,
    private readonly what: string,
  ) {}

  /** A try that is refused doesn't count: the pause ends, however often somebody asks. */
  check(name: string) {
    for (const [old, { until }] of this.counts) if (until < Date.now()) this.counts.delete(old)
    if (this.timesOf(name) >= this.most) throw new Refusal(`${this.what}次数过多，请${this.minutes}分钟后再试`)
  }
  count(name: string) {
    this.counts.set(name, { times: this.timesOf(name) + 1, until: Date.now() + this.minutes * 60_000 })
  }
  forget(name: string) {
    this.counts.delete(name)
  }
  private timesOf = (name: string) => this.counts.get(name)?.times ?? 0
}
