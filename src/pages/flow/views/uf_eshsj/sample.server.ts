import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { action, actionStates } from '../shared/safety.server'

export const sample: Sample = {
  main: {
    applier: personId(153),
    applydate: inDays(-5),
    happendate: inDays(-6),
    place: '上海工厂灌装车间',
    description: '输送软管接头渗漏乳液约五升，无人受伤。',
    reason: '上报事件并跟踪措施',
  },
  tables: { uf_sj_emergency: [action('更换软管，回收渗漏的乳液。', -4)], uf_sj_prevention: [action('软管接头列入每周点检。', 10)] },
  choices: { 'uf_sj_emergency.dostatus': actionStates, 'uf_sj_prevention.dostatus': actionStates },
}
