import type { Sample } from '@gateway/sample'
import { contactKinds } from '../shared/dealerAssessments'

const pcck = {
  [contactKinds.person]: '联系人及电话',
  [contactKinds.phone]: '联系电话',
  [contactKinds.name]: '客户名称',
}

export const sample: Sample = {
  main: { pcck: Object.keys(pcck), reason: '客户在当地建材市场经营多年，有意代理内墙漆。' },
  choices: {
    pcck,
    isnotdians: { '8a8ad0955df90915015e09358d0b599b': '否', '8a8ad0955df90915015e09358d0b599a': '是' },
    customerattribute: { '8a8ad0a039765e1401397b6d55d809bf': '经销客户', '8a8ad0a039765e1401397b6d55d809c0': '直营客户' },
  },
}
