import { defineForm, field } from '@/flow'
import { actions, markOverdue } from '../shared/safety'

/** The report of an accident, with the actions that follow from it. */
export default defineForm('uf_eshsg', { uf_sg_emergency: actions('应急措施'), uf_sg_prevention: actions('预防措施') })
  .outline({ happendate: field.date('发生日期'), place: field.text('发生地点'), description: field.longText('事故经过') })
  .workflow('8a8acee2715437e7017157934bb31cba', 'EHS事故报告')
  .workflow('8a8acee27964d5a5017964ebf2eb0464', 'EHS事故报告')
  .layouts({
    '8a8acee2715437e70171579d44041d37': {},
    '8a8acee2715437e7017157ae483f1f08': {},
    '8a8acee27157b545017157c9e5b90269': {},
    '8a8acee27157b545017157ca471e02a6': {},
    '8a8acee27157b545017157cafc2802e5': {},
    '8a8acee27157b545017157cb59c20322': {},
    '8a8acee27157b545017157cbad6803b2': {},
    '8a8acee27157b545017157cbf39803ef': { doAfterGetData: markOverdue('uf_sg_emergency', 'uf_sg_prevention') },
    '8a8acee273c77cb60173d72aecb944bf': {},
  })
