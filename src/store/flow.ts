import { defineStore } from 'pinia'
import { ref, shallowRef } from 'vue'
import type { FlowType } from '@/config/requests'
import { persisted } from './persisted'

export type { FlowType }

/** How the gateway wants a request shown to the user. */
export interface Place {
  requestid: string
  currentnode: string
  layoutid: string
}

export const useFlow = defineStore('flow', () => ({
  /** The id of the request that was opened last from a list. */
  curHandleFlow: persisted('curHandleFlow', ''),
  /** The list from which it was opened. */
  flowType: ref<FlowType>('1'),
  /** What a list handed to the form page that it opens. It stands in no address: a link would choose what an approver sees and submits. */
  place: shallowRef<Place>(),
}))
