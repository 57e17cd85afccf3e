import { computed, ref } from 'vue'
import { onHide, onShow } from '@/runtime'

const names = ['第一', '第二', '第三', '第四']

/** The quarter that a moment lies in, and the whole seconds that are left of it. */
export function quarterOf(now: Date) {
  const quarter = Math.floor(now.getMonth() / 3)
  const end = new Date(now.getFullYear(), quarter * 3 + 3)
  return { jdText: names[quarter]!, timestamp: Math.trunc((end.getTime() - now.getTime()) / 1000) }
}

/** "12:03:22:11": days, hours, minutes, seconds; no days when none are left. */
export function countdownText(seconds: number) {
  const parts = [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60].map(part => String(part).padStart(2, '0'))
  const days = Math.floor(seconds / 86_400)
  return [...(days ? [days] : []), ...parts].join(':')
}

/** Counts down to the end of the quarter while the page shows. */
export function useQuarter() {
  const now = ref(new Date())
  const tick = () => (now.value = new Date())
  let jdTimer: ReturnType<typeof setInterval> | undefined
  onShow(() => {
    clearInterval(jdTimer)
    tick()
    jdTimer = setInterval(tick, 1000)
  })
  onHide(() => clearInterval(jdTimer))
  return computed(() => quarterOf(now.value))
}
