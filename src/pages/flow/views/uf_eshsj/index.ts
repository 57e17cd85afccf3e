import { defineForm, field } from '@/flow'
import { actions, markOverdue } from '../shared/safety'

/** The report of an incident, with the actions that follow from it. */
export default defineForm('uf_eshsj', { uf_sj_emergency: actions('应急措施'), uf_sj_prevention: actions('预防措施') })
  .outline({ happendate: field.date('发生日期'), place: field.text('发生地点'), description: field.longText('事件经过') })
  .workflow('8a8acee2798c7ba001798d0690511c43', 'EHS事件报告', {
    '8a8acee2713f609b01715334d8537219': {},
    '8a8acee2713f609b01715345136c7788': {},
    '8a8acee2713f609b017153466ba477e0': {},
    '8a8acee2713f609b01715346d5c477f9': {},
    '8a8acee2713f609b017153474a177823': {},
    '8a8acee273c77cb60173c877aa886c8c': { doAfterGetData: markOverdue('uf_sj_prevention', 'uf_sj_emergency') },
    '8a8acee273c77cb60173c8780ef16cd3': {},
  })
