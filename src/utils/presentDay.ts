import { onScopeDispose, ref } from 'vue'
import { onAppShow } from '@/runtime/page'
import { today } from './dates'

/** Today's date, also on a page that stays open overnight. */
export function usePresentDay() {
  const day = ref(today())
  const look = () => (day.value = today())
  // Timers sleep with the phone.
  onAppShow(look)
  const timer = setInterval(look, 60_000)
  onScopeDispose(() => clearInterval(timer), true)
  return day
}
