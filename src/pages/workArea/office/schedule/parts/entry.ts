import { reactive, ref } from 'vue'
import { notify, toast } from '@/runtime'
import { today } from '@/utils/dates'
import { officeApi } from '@/utils/officeApi'
import { isOn } from '@/utils/replies'
import { request } from '@/utils/request'
import { type Plan, planLabels, send } from './schedule'

/** A day without a schedule may come as nothing at all. */
type Day = (Partial<Plan> & { closed?: unknown }) | null

const keys = Object.keys(planLabels) as (keyof Plan)[]
const planOf = (record?: Partial<Plan>) => Object.fromEntries(keys.map(key => [key, record?.[key] ?? ''])) as Plan

/** The user's own schedule of one day, as he writes it. */
export function scheduleEntry() {
  const formData = reactive({ begdate: today(), ...planOf() })
  /** What the server holds of the chosen day. One that is `closed` can only be read. */
  const stored = ref<Plan & { begdate: string; closed: boolean }>()

  /** Brings the chosen day's schedule into the fields; what the user has typed stays. */
  async function timeChange() {
    const { begdate } = formData
    const reply = await request<Day>(officeApi.getMyScheduleByDate, { begdate }).catch(() => undefined)
    if (reply?.code !== 200 || begdate !== formData.begdate) return
    const [before, plan] = [planOf(stored.value), planOf(reply.data ?? {})]
    for (const key of keys) if (formData[key] === before[key]) formData[key] = plan[key]
    stored.value = { ...plan, begdate, closed: isOn(reply.data?.closed) }
  }
  void timeChange()

  /** What he has changed here. Changed back, it goes out, too: an earlier save may stand that got no answer. */
  const changed = new Set<keyof Plan>()
  /** True when it is saved. */
  async function save(): Promise<boolean> {
    // Nothing is written over a day's schedule that the user has not seen.
    if (stored.value?.begdate !== formData.begdate) {
      await timeChange()
      if (stored.value?.begdate === formData.begdate) toast('已载入当天的日程，请确认后再提交')
      return false
    }
    if (!keys.some(key => formData[key].trim())) {
      toast('请至少填写一项日程')
      return false
    }
    // What he has written elsewhere meanwhile stays.
    for (const key of keys) if (formData[key] !== stored.value![key]) changed.add(key)
    const changes = Object.fromEntries([...changed].map(key => [key, formData[key]]))
    const saved = await send(officeApi.saveScheduleinfo, { begdate: formData.begdate, ...changes })
    if (saved) notify('scheduleSaved')
    return saved
  }
  return { formData, stored, timeChange, save }
}
