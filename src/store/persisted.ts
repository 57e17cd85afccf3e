import { ref, type Ref, watch } from 'vue'
import { storage } from '@/runtime/storage'

/** A value that outlives the app under its storage key. */
export function persisted<Value>(key: string, initial: Value): Ref<Value> {
  const value = ref(storage.get<Value>(key) ?? initial) as Ref<Value>
  watch(value, now => storage.set(key, now), { deep: true, flush: 'sync' })
  return value
}
