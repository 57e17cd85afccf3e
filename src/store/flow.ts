import { defineStore } from 'pinia'
import { ref } from 'vue'
import { persisted } from './persisted'

/** Which list a request belongs to: to-do, handled, finished, own. */
export type FlowType = '1' | '2' | '3' | '4'

export const useFlow = defineStore('flow', () => ({
  /** The id of the request that was opened last from a list. */
  curHandleFlow: persisted('curHandleFlow', ''),
  /** The list from which it was opened. */
  flowType: ref<FlowType>('1'),
}))
