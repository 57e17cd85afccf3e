import { computed, nextTick, type Ref, ref, watch } from 'vue'
import type { Fault } from '@/flow/validate'

const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

/** Brings the field of each new fault to the middle of the screen. Gives the fault for as long as its field is not changed. */
export function refusal(fault: Ref<Fault | undefined>, form: Ref<Element | null>) {
  const changed = ref(false)
  watch([fault, () => fault.value?.record[fault.value.key]], ([now], [before]) => (changed.value = now === before))

  watch(fault, async () => {
    await nextTick()
    // Rows take their real height only once they are near the screen, which moves the field again.
    for (let look = 0; look < 3; look++) {
      form.value?.querySelector('.form-fault')?.scrollIntoView({ block: 'center', inline: 'nearest' })
      await nextFrame()
    }
  })
  return computed(() => (changed.value ? undefined : fault.value))
}
