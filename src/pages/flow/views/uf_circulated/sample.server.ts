import type { Sample } from '@gateway/sample'
import { approvalTypes } from '../shared/documents.server'

const huanopinion = '已安排各工厂自查，月底前汇总。'
const centeropinion = '同意，按环安部的安排执行。'

export const sample: Sample = {
  main: {
    units: '区生态环境局',
    filetittle: '关于开展挥发性有机物专项检查的通知',
    maincontent: '辖区内涂料生产企业须于本月底前完成废气治理设施自查，并报送自查报告。',
    fileno: '环发第38号',
    huanopinion: '',
    centeropinion: '',
    opinionofch: '',
  },
  layouts: {
    '8a8ad09447aec4a60148352f879a71e1': { main: { huanopinion } },
    '8a8ad09447aec4a6014835042c4c6d47': { main: { huanopinion, centeropinion } },
    '8a8ad09447aec4a6014834ffcedd6ccf': { main: { huanopinion, centeropinion, opinionofch: '已阅，务必按期完成。' } },
  },
  choices: { whetheror: { chairmanSigns: '需要', chairmanSpared: '不需要' }, sptype: approvalTypes },
}
