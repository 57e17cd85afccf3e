import { computed, onScopeDispose, ref, watch } from 'vue'

/**
 * The part of a long list that is drawn by now: the first few at once, and some more after each frame,
 * so that the first paint does not wait for what lies screens below. The entry at `needed` never waits.
 */
export function gradually<X>(list: () => X[], needed: () => number, { first, step }: { first: number; step: number }) {
  const count = ref(first)
  const drawn = computed(() => list().slice(0, Math.max(count.value, needed() + 1)))

  let frame = 0
  const grow = () => (count.value = drawn.value.length + step)
  watch(
    drawn,
    ({ length }) => {
      cancelAnimationFrame(frame)
      // What is changed in the frame's own callback would still hold up its paint.
      if (length < list().length) frame = requestAnimationFrame(() => setTimeout(grow))
    },
    { immediate: true },
  )
  // Nothing that was drawn for a need goes away with it.
  watch(needed, at => (count.value = Math.max(count.value, at + 1)), { immediate: true })
  onScopeDispose(() => cancelAnimationFrame(frame))
  return drawn
}
