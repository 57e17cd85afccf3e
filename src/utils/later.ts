import { ref } from 'vue'
import { closePage, usePage } from '@/runtime'

export const wait = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds))

/** Work that a second tap does not start again while it runs; `busy` ends on every outcome. */
export function useOnce<Values extends unknown[]>(work: (...values: Values) => Promise<unknown>) {
  const busy = ref(false)
  async function run(...values: Values) {
    if (busy.value) return
    busy.value = true
    try {
      await work(...values)
    } finally {
      busy.value = false
    }
  }
  return { busy, run }
}

/** Closes the page, with the steps that led to it, when the user has read the message. */
export function useLeaving() {
  const page = usePage()
  return async (pages = 1, after = 1000) => {
    await wait(after)
    closePage(page, pages)
  }
}
