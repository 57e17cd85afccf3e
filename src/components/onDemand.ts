import { type Component, defineAsyncComponent } from 'vue'
import { untilItComes } from '@/runtime/lost'

/** A part of a page that is loaded when it is first shown. */
export const onDemand = <Part extends Component>(load: () => Promise<{ default: Part }>): Part =>
  defineAsyncComponent({ loader: () => untilItComes(load), delay: 0 }) as unknown as Part
