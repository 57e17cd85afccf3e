import { reactive } from 'vue'

export interface Loaded<Value> {
  /** What arrived last; it stays while it is asked for again, and when that fails. */
  value?: Value
  failed: boolean
  load(): Promise<void>
}

/** One thing that a page asks the server for, at once. `ask` fails by throwing; only the latest answer counts. */
export function loaded<Value>(ask: () => Promise<Value>): Loaded<Value> {
  let latest = 0
  const state: Loaded<Value> = reactive({
    failed: false,
    async load() {
      const mine = ++latest
      state.failed = false
      try {
        const value = await ask()
        if (mine === latest) state.value = value
      } catch {
        if (mine === latest) state.failed = true
      }
    },
  })
  void state.load()
  return state
}
