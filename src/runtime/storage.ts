/** Key-value storage that outlives the app: one JSON text a key. */
export const storage = {
  get<Value = string>(key: string): Value | undefined {
    const text = localStorage.getItem(key)
    if (text === null) return
    try {
      return JSON.parse(text)
    } catch {
      return
    }
  },
  set(key: string, value: unknown) {
    localStorage.setItem(key, JSON.stringify(value))
  },
  remove(...keys: string[]) {
    for (const key of keys) localStorage.removeItem(key)
  },
}
