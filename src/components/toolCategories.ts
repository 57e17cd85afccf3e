import { ref } from 'vue'
import type { ToolCategory, ToolEntry } from '@/config/tools'
import { onShow } from '@/runtime'
import { api, request } from '@/utils/request'

/** All tools by category, and the category that is shown. */
export function useToolCategories() {
  const toolList = ref<ToolCategory[]>([])
  const curTab = ref(0)

  async function load() {
    const { code, data } = await request<ToolCategory[]>(api.listAllAppDetail, {}, { method: 'GET', showLoading: false })
    if (code === 200) toolList.value = data ?? []
  }
  /** Shows a category; one that came without its tools is asked for them. */
  async function choose(index: number) {
    curTab.value = index
    const category = toolList.value[index]
    if (!category || category.childList?.length) return
    const { code, data } = await request<ToolEntry[]>(api.listAppDetailByCategoryId, { categoryId: category.id })
    if (code === 200) category.childList = data ?? []
  }
  onShow(() => void (toolList.value.length || load()))
  return { toolList, curTab, load, choose }
}

/** The tools that users may choose; the others are everybody's. */
export const editable = (tools?: ToolEntry[] | null) => (tools ?? []).filter(({ level }) => level === '2')
