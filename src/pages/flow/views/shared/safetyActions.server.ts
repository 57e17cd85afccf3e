import { inDays } from '@gateway/sample'

export const actionStates = { 'action-open': '进行中', 'action-done': '已完成', '8a8acee2798c7ba001798e05e9c74958': '逾期' }
/** An action that is under way, and due in so many days. */
export const action = (measure: string, days: number) => ({ measure, dodate: inDays(days), dostatus: 'action-open' })
