import { inDays } from '@gateway/sample'
import { overdue } from './safety'

export const actionStates = { 'action-open': '进行中', 'action-done': '已完成', [overdue.dostatus]: '逾期' }
/** An action that is under way, and due in so many days. */
export const action = (measure: string, days: number) => ({ measure, dodate: inDays(days), dostatus: 'action-open' })
