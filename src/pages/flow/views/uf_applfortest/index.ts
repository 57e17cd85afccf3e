import { defineForm, field } from '@/flow'

const undertakings = {
  cnsm1:
    '1、我方保证提供的所有相关信息、资料和实物的真实性，并承担相应责任。2、我方同意检测及其他服务按此协议的条件进行，并支付检测费用和提供必要的合作。',
  cnsm2: '1、本检测中心保证检验的公正性，对检验数据负责，并对委托方所提供的实物和技术资料保密。',
}

/** Commissions tests from the testing centre. */
export default defineForm('uf_applfortest', {
  cnsm1: field.longText('委托方承诺', { saved: false }),
  cnsm2: field.longText('检测中心承诺', { saved: false }),
})
  .outline({ samplename: field.text('样品名称'), testitem: field.longText('检测项目') })
  .workflow('8a8ad09445abdf3b0145cfade08a4e06', '检测委托', {
    '*': { doAfterGetData: ({ fill }) => fill(undertakings) },
    '8a8ad09445abdf3b0145cf9333fd4b13': {},
    '8a8ad09445abdf3b0145cf99d8ea4bef': {},
    '8a8ad09445abdf3b0145d034e8793ffc': {},
    '8a8ad09446456422014646e4221b31eb': {},
    '8a8ad094473d732b01474706cb4f15f8': {},
  })
