import { onAnyFailure } from '@/flow'

/**
 * For what is worked out at each opening. In a first round a failure leaves what is stored, and stops nothing. After a return that may be of
 * another dealer or another amount: the request waits for the answer.
 */
export const neededOnceReturned = <X>({ returned }: { returned: boolean }, answer: Promise<X>): Promise<X | undefined> =>
  returned ? answer : onAnyFailure(answer, undefined)
