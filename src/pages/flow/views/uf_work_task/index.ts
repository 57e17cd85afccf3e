import { defineForm } from '@/flow'

/** A work task. */
export default defineForm('uf_work_task', {}).outline().workflow('8a8ad0a03951530a01396af194b42c67', '工作任务', {
  '8a8ad094420f1d6f014212bafb330daa': {},
  '8a8ad094420f1d6f014212bbe90d0dcf': {},
  '8a8ad0a03951530a01396aeed3042bfb': {},
  '8a8ad0a03951530a01396aef11d22c17': {},
  '8a8ad0a03951530a01396af5015a2cc5': {},
  '8a8ad0a03951530a01396b08981f2e03': {},
})
