import { computed, ref } from 'vue'
import type { ToolCategory, ToolEntry } from '@/config/tools'
import { onShow } from '@/runtime'
import { rowsOf } from '@/utils/replies'
import { api, request } from '@/utils/request'
import { loaded } from './loaded/loaded'

/** All tools by category, and the category that is shown. */
export function useToolCategories() {
  const categories = loaded(async () =>
    rowsOf(await request<ToolCategory[]>(api.listAllAppDetail, {}, { method: 'GET', showLoading: false })),
  )
  const toolList = computed(() => categories.value ?? [])
  const curTab = ref(0)

  /** Shows a category; one that came without its tools is asked for them. */
  async function choose(index: number) {
    curTab.value = index
    const category = toolList.value[index]
    if (!category || category.childList?.length) return
    const { code, data } = await request<ToolEntry[]>(api.listAppDetailByCategoryId, { categoryId: category.id })
    if (code === 200) category.childList = data ?? []
  }
  onShow(() => categories.failed && categories.load())
  return { categories, toolList, curTab, choose }
}

/** The tools that users may choose; the others are everybody's. */
export const editable = (tools?: ToolEntry[] | null) => (tools ?? []).filter(({ level }) => level === '2')
