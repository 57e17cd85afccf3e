import { toast } from './dialogs'

/** What found no room, as a text each: it lasts as long as the app runs. */
const unsaved = new Map<string, string>()

/** Nothing where a browser keeps no site data: it has no such place, or fails at every touch. */
function kept<Value>(use: (place: Storage) => Value): Value | null {
  try {
    return use(localStorage)
  } catch {
    return null
  }
}

/** Key-value storage that outlives the app: one JSON text a key. */
export const storage = {
  get<Value = string>(key: string): Value | undefined {
    const text = unsaved.get(key) ?? kept(place => place.getItem(key))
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
      const reason = kept(place => place.length) === null ? '浏览器禁止保存数据' : '存储空间已满'
      if (!unsaved.size) toast(`${reason}，关闭应用后需要重新登录，部分设置不会保留`)
      unsaved.set(key, text)
    }
  },
  remove(...keys: string[]) {
    for (const key of keys) {
      kept(place => place.removeItem(key))
      unsaved.delete(key)
    }
  },
}
