/*
 * Searches customers by the typed word, 300 ms after the last change or at once when `searchList`
 * is called. Both ways end in `searchList`, which fixes the word in `custName`, empties the list
 * and loads it anew. Later pages use `custName` and not the input, so they belong to the search
 * that began the list.
 */
import { onScopeDispose, ref, watch } from 'vue'
import { paginator } from '@/components/paged-list/paginator'
import type { Query } from '@/runtime'
import { dataOf } from '@/utils/replies'
import { request } from '@/utils/request'
import { api } from './api'
import type { Customer } from './markers'

const focused = () => document.querySelector<HTMLInputElement>('input:focus')
export const hideKeyboard = () => focused()?.blur()

/** Finds the customers of a place by name, in each pause of typing. */
export function useTypedSearch({ cityCode, areaCode, provinceCode, latitude, longitude }: Query) {
  const question = {
    cityCode,
    areaCode,
    provinceCode,
    latitude,
    longitude,
    type: 2,
    code: '',
    filterType: 3,
    sortType: '',
    sortRule: 'desc',
  }
  const searchWord = ref('')
  let custName = ''

  async function getresultList(current: number, size: number) {
    // An empty word gives an empty list without a request.
    if (!custName) return []
    const body = { ...question, custName, current, size }
    return dataOf(await request<{ data?: Customer[] }>(api.getCustDataPageByNew, body, { showLoading: false }))?.data ?? []
  }
  const list = paginator(getresultList, { key: ({ id }) => id, size: 10 })
  // Nothing is to be loaded until a word is typed.
  list.status = 'ended'

  let timer: ReturnType<typeof setTimeout>
  async function searchList(source?: 'inputSearch') {
    clearTimeout(timer)
    // `word` keeps this call's own word, since another search may change `custName` during the
    // wait.
    const word = (custName = searchWord.value.trim())
    list.rows = []
    await list.reset()
    // Not from under the fingers of one who has typed on, be it half a word.
    if (word && source !== 'inputSearch' && word === focused()?.value.trim()) hideKeyboard()
  }
  function delaySearch() {
    clearTimeout(timer)
    timer = setTimeout(() => void searchList('inputSearch'), 300)
  }
  // The timer must start within the change itself. Started later, it would escape the
  // `clearTimeout` of a `searchList` called right after, and the same word would be searched
  // twice.
  watch(searchWord, delaySearch, { flush: 'sync' })
  onScopeDispose(() => clearTimeout(timer))

  return { searchWord, list, searchList }
}
