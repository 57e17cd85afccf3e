import { defineStore } from 'pinia'
import { ref } from 'vue'
import type { FlowType } from '@/config/requests'
import { persisted } from './persisted'

export type { FlowType }

export const useFlow = defineStore('flow', () => ({
  /** The id of the request that was opened last from a list. */
  curHandleFlow: persisted('curHandleFlow', ''),
  /** The list from which it was opened. */
  flowType: ref<FlowType>('1'),
}))
