import { ref } from 'vue'
import { storage } from '@/runtime'

const key = 'searchHistory'
const longest = 10

/** The words that were searched last, the newest first. */
export function searchHistory() {
  const words = ref(storage.get<string[]>(key) ?? [])
  return {
    words,
    add(word: string) {
      words.value = [word, ...words.value.filter(other => other !== word)].slice(0, longest)
      storage.set(key, words.value)
    },
    clear() {
      words.value = []
      storage.remove(key)
    },
  }
}
