import { toast } from './dialogs'

/** What found no room, as a text each: it lasts as long as the app runs. */
const unsaved = new Map<string, string>()

/** Key-value storage that outlives the app: one JSON text a key. */
export const storage = {
  get<Value = string>(key: string): Value | undefined {
    const text = unsaved.get(key) ?? localStorage.getItem(key)
    if (text === null) return
    try {
      return JSON.parse(text)
    } catch {
      return
    }
  },
  set(key: string, value: unknown) {
    const text = JSON.stringify(value)
    try {
      localStorage.setItem(key, text)
      unsaved.delete(key)
    } catch {
      if (!unsaved.size) toast('存储空间已满，关闭应用后需要重新登录，部分设置不会保留')
      unsaved.set(key, text)
    }
  },
  remove(...keys: string[]) {
    for (const key of keys) {
      localStorage.removeItem(key)
      unsaved.delete(key)
    }
  },
}
