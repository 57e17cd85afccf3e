import { defineForm, field, minLength } from '@/flow'
import { stampIfTold } from '../shared/research'

/** Asks for samples that a customer is to try. */
export default defineForm('uf_sampleapplication', {
  khyq1: field.longText('下一阶段工作'),
  regionsubmittime: field.dateTime('区域提交时间'),
  hzsj: field.dateTime('核准时间'),
})
  .outline({ samplename: field.text('样品名称'), customer: field.record('客户名称') })
  .workflow('8a8ad09445abdf3b0145b0af0fac0e24', '样品申请', {
    '8a8acee270a62f820170a869a0a70a65': { submitBefore: stampIfTold('hzsj') },
    '8a8ad09445abdf3b0145b0a4af1e0d86': {
      edit: ['khyq1'],
      submitBefore: [stampIfTold('regionsubmittime'), minLength('khyq1', 10, '下一阶段工作填写字数不可低于10字!')],
    },
    '8a8acee270a62f820170a86f30f70c7d': {},
    '8a8ad09445abdf3b0145b09f1efc0d50': {},
    '8a8ad09445abdf3b0145b0a3d6230d74': {},
    '8a8ad09445abdf3b0145b0a92a170dd6': {},
    '8a8ad0de64eeb12b01654155186e0855': {},
  })
