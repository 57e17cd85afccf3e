import { defineStore } from 'pinia'
import { ref, shallowReactive, shallowRef } from 'vue'
import type { FlowType } from '@/config/requests'
import { persisted } from './persisted'

export type { FlowType }

/** How the gateway wants a request shown to the user. */
export interface Place {
  requestid: string
  currentnode: string
  layoutid: string
  /** As the lists call it. */
  requestname?: string
}

/** A decision on its way. */
interface Deciding {
  requestname: string
  /** What is done, unless it is submitted. */
  what?: '退回' | '删除'
  /** True when the request has left the user. */
  ended: Promise<boolean>
}

export const useFlow = defineStore('flow', () => ({
  /** The id of the request that was opened last from a list. */
  curHandleFlow: persisted('curHandleFlow', ''),
  /** The list from which it was opened. */
  flowType: ref<FlowType>('1'),
  /** What a list handed to the form page that it opens. It stands in no address: a link would choose what an approver sees and submits. */
  place: shallowRef<Place>(),
  /**
   * The decisions on their way, by request. They go on when he leaves its page, and until they have ended it is neither opened nor submitted
   * again.
   */
  deciding: shallowReactive(new Map<string, Deciding>()),
}))

/** Keeps a decision of these requests among those on their way until it has ended. */
export function whileDeciding(
  requests: { requestid: string; requestname: string }[],
  decision: Promise<boolean>,
  what?: Deciding['what'],
): Promise<boolean> {
  const { deciding } = useFlow()
  const ended = decision.finally(() => requests.forEach(({ requestid }) => deciding.delete(requestid)))
  for (const { requestid, requestname } of requests) deciding.set(requestid, { requestname, what, ended })
  return ended
}
