import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { action, actionStates } from '../shared/safety.server'

export const sample: Sample = {
  main: {
    applier: personId(153),
    applydate: inDays(-5),
    happendate: inDays(-6),
    place: '上海工厂灌装车间',
    description: '叉车转弯时碰倒漆桶，一名操作工脚部扭伤。',
    reason: '上报事故并跟踪措施',
  },
  tables: { uf_sg_emergency: [action('送医检查，清理洒落的涂料。', -4)], uf_sg_prevention: [action('转弯处加装反光镜，人车分道。', 10)] },
  choices: { 'uf_sg_emergency.dostatus': actionStates, 'uf_sg_prevention.dostatus': actionStates },
}
