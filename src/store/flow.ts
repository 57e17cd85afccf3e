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

export const useFlow = defineStore('flow', () => ({
  /** The id of the request that was opened last from a list. */
  curHandleFlow: persisted('curHandleFlow', ''),
  /** The list from which it was opened. */
  flowType: ref<FlowType>('1'),
  /** What a list handed to the form page that it opens. It stands in no address: a link would choose what an approver sees and submits. */
  place: shallowRef<Place>(),
  /**
   * The decisions on their way, by request; true when it has left the user. They go on when he leaves its page, and until they have ended it is
   * neither opened nor submitted again.
   */
  deciding: shallowReactive(new Map<string, Promise<boolean>>()),
}))
