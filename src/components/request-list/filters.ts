import { computed, reactive, ref, watch } from 'vue'
import { InitDateTime, today } from '@/utils/dates'
import { usePresentDay } from '@/utils/presentDay'
import type { WorkflowNumber } from '@/utils/replies'
import { api, request } from '@/utils/request'

interface Choice {
  text: string
  value: string
  count?: number
}

const dates: Record<string, () => string> = {
  全部: () => '',
  今天: () => today(),
  两天内: () => InitDateTime(2),
  三天内: () => InitDateTime(3),
}
export const dateChoices = Object.keys(dates)

/** What narrows a to-do list, which may hold only requests of these workflows. `changed` runs after each choice. */
export function requestFilters(changed: () => void, workflowids?: string[]) {
  const dateTitle = ref('日期')
  /** Part of the question to the server, once chosen. */
  const chosen = reactive({
    workflowid: undefined as string | undefined,
    get updatetime() {
      return dates[dateTitle.value]?.()
    },
  })
  watch(usePresentDay(), () => chosen.updatetime && changed())
  const numbers = ref<WorkflowNumber[]>([])

  const categories = computed<Choice[]>(() => [
    { text: '全部', value: '', count: numbers.value.reduce((sum, { workflownum }) => sum + Number(workflownum), 0) },
    ...numbers.value.map(({ workflowname, workflowid, workflownum }) => ({
      text: workflowname,
      value: workflowid,
      count: Number(workflownum),
    })),
  ])
  const categoryTitle = ref('类别')

  async function load() {
    const { code, data } = await request(api.getPersonalTodoWorkflowNumList, {}, { showLoading: false })
    if (code === 200) numbers.value = (data ?? []).filter(({ workflowid }) => workflowids?.includes(workflowid) ?? true)
  }
  function chooseCategory({ text, value }: Choice) {
    categoryTitle.value = text
    chosen.workflowid = value
    changed()
  }
  function chooseDate(name: string) {
    dateTitle.value = name
    changed()
  }
  /** The workflow with the most requests; all of them when there is none. */
  function chooseBusiest() {
    const [all, ...others] = categories.value
    const most = others.toSorted((a, b) => b.count! - a.count!)[0]
    chooseCategory(most?.count ? most : all!)
  }
  return reactive({ chosen, dateTitle, categoryTitle, categories, load, chooseCategory, chooseDate, chooseBusiest })
}
export type RequestFilters = ReturnType<typeof requestFilters>
