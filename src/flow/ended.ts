/** Ends a rule without being a fault: refused, cancelled, overtaken by a newer run, or a call that failed and said so. */
export class Ended extends Error {}
/** The server could not answer, or refused. */
export class Failed extends Ended {
  constructor(
    endpoint: string,
    /** It may have done its work all the same. */
    readonly unsure: boolean,
  ) {
    super(endpoint)
  }
}
/** The server answered an update, but did not carry it out. */
export class Unchanged extends Failed {
  constructor(endpoint: string) {
    super(endpoint, false)
  }
}
export class Overtaken extends Ended {}

/**
 * For a check that lets a request pass when the server refuses to answer it. Without any reply the rule ends all the same,
 * unless it asks for what hardly matters: then `failed` passes, too.
 */
export const orElse = <X>(answer: Promise<X>, otherwise: X, pass: 'refused' | 'failed' = 'refused') =>
  answer.catch((failure: unknown) => {
    if (failure instanceof Failed && (pass === 'failed' || !failure.unsure)) return otherwise
    throw failure
  })
