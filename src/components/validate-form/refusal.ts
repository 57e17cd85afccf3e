import { computed, type Ref, ref, watch } from 'vue'
import type { Fault } from '@/flow/sending/validate'
import { bringIntoView } from './scrolling'

/** Brings the field of each new fault to the middle of the screen. Gives the fault for as long as its field is not changed. */
export function refusal(fault: Ref<Fault | undefined>, form: Ref<Element | null>) {
  const changed = ref(false)
  watch([fault, () => fault.value?.record[fault.value.key]], ([now], [before]) => (changed.value = now === before))

  watch(fault, () => bringIntoView(() => form.value?.querySelector('.form-fault'), 'center'))
  return computed(() => (changed.value ? undefined : fault.value))
}
