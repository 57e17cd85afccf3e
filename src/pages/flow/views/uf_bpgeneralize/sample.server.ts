import type { Sample } from '@gateway/sample'
import { explanations, practicename, scoreChoices } from '../shared/improvement.server'

const promotion = { promoted: '是', 'not-promoted': '否' }

export const sample: Sample = {
  main: {
    practicename,
    practicedescription: '清洗溶剂经沉降、过滤后回用于头道清洗',
    ...explanations,
    directorresult: '',
    isextended: '',
    reason: '已在平塘工厂稳定运行半年，申请向各工厂推广',
  },
  choices: { ...scoreChoices, directorresult: promotion, isextended: promotion },
}
