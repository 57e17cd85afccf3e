import { persisted } from '@/store/persisted'

const longest = 10

/** The words that were searched last, the newest first. */
export function searchHistory() {
  const words = persisted<string[]>('searchHistory', [])
  return {
    words,
    add(word: string) {
      words.value = [word, ...words.value.filter(other => other !== word)].slice(0, longest)
    },
    clear() {
      words.value = []
    },
  }
}
