import { computed, reactive, ref, shallowRef, watch } from 'vue'
import { today } from '@/utils/dates'
import { usePresentDay } from '@/utils/presentDay'
import { rowsOf } from '@/utils/replies'
import { selfServiceApi } from '@/utils/selfServiceApi'
import { request } from '@/utils/request'

/** A month's totals by their keys, and its abnormal days. */
type MonthRecord = Record<string, any> & { userKqMonthAbnoResultRespDTO?: { datum: string; zqjyclb: string }[] }
export interface DayRecord {
  /** Signing in and out, before and after noon. */
  zjssb1?: string
  zjsxb1?: string
  zjssb2?: string
  zjsxb2?: string
  daynote?: string
  k_DAY61?: string
  /** The day's result. */
  zkqjg?: string
  /** Why a day that is in order has no punches. */
  zqjcclb?: string
  duty_DATE?: string
  card_BEGIN?: string
  card_END?: string
}

export async function readMonth(month: string, showLoading = false): Promise<MonthRecord> {
  return rowsOf<MonthRecord>(await request(selfServiceApi.getUsermonthAttendInfoByNew, { month }, { showLoading }))[0] ?? {}
}
async function readDay(date: string): Promise<DayRecord> {
  if (date > today()) return {}
  return rowsOf<DayRecord>(await request(selfServiceApi.getUserDayAttendInfoByNew, { date }, { showLoading: false }))[0] ?? {}
}

export type Half = 'am' | 'pm'
/** When the user signed in and out in half a day. */
export const punchesOf = (record: DayRecord, half: Half) =>
  half === 'am' ? [record.zjssb1, record.zjsxb1] : [record.zjssb2, record.zjsxb2]

/** Which end of the day is missing, as the page of the replacement wants to be told. It replaces no punch that the half has. */
export function replacementType(record: DayRecord, half: Half) {
  const [signedIn, signedOut] = punchesOf(record, half)
  const [begin, end] = [record.card_BEGIN || signedIn, record.card_END || signedOut]
  return begin ? (end ? '0' : '3') : end ? '2' : '1'
}

/** The user's attendance on the chosen day and in its month. */
export function attendance() {
  const day = usePresentDay()
  const curDate = ref(day.value)
  watch(day, (now, before) => {
    if (curDate.value === before) curDate.value = now
  })
  const month = computed(() => curDate.value.slice(0, 7).replace('-', ''))

  /** Kept by month, so that no month shows the figures of another. */
  const months = reactive<Record<string, MonthRecord>>({})
  const failedMonth = ref('')
  async function getMonthData() {
    const asked = month.value
    failedMonth.value = ''
    const record = await readMonth(asked).catch(() => undefined)
    if (record) months[asked] = record
    else if (asked === month.value) failedMonth.value = asked
  }
  const totals = computed(() => months[month.value] ?? {})
  const markDaysMap = computed(() => new Map(months[month.value]?.userKqMonthAbnoResultRespDTO?.map(day => [day.datum, day.zqjyclb])))

  const record = shallowRef<DayRecord>()
  const status = ref<'loading' | 'ready' | 'failed'>('loading')
  let latest = 0
  async function getDateData() {
    const mine = ++latest
    record.value = undefined
    status.value = 'loading'
    const found = await readDay(curDate.value).catch(() => undefined)
    if (mine !== latest) return
    record.value = found
    status.value = found ? 'ready' : 'failed'
  }
  watch(month, getMonthData, { immediate: true })
  // A day that was still to come is asked for once it is there.
  watch([curDate, day], getDateData, { immediate: true })

  const abnormal = computed(() => record.value?.zkqjg === '异常')
  const abnormalReason = computed(() => markDaysMap.value.get(curDate.value) ?? '')
  /** The day's record, when it has a punch. */
  const cardRecord = computed(() => {
    const day = record.value
    return day && (day.zjssb1 || day.zjsxb1 || day.zjssb2 || day.zjsxb2) ? day : undefined
  })
  const noRecordReason = computed(() => (abnormal.value ? abnormalReason.value : record.value?.zqjcclb))

  return reactive({
    curDate,
    month,
    totals,
    failedMonth,
    markDaysMap,
    status,
    cardRecord,
    noRecordReason,
    abnormal,
    abnormalReason,
    getMonthData,
    getDateData,
  })
}
