import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    xgtype: '8a8acee276dc68b70176e0f4e7683249,8a8acee276dc68b70176e0f4e768324b',
    custid: 'KH300371',
    newcustid: 'KH300412',
    newcustname: '苏州新居装饰',
    newcustname1: '苏州新居装饰工程有限公司',
    reason: '客户由个体户改为公司，师傅更换了手机号',
  },
  choices: { cust1: { 'renovator-suzhou': '苏州新居涂料店' }, jlsf: { 'craftsman-zhou': '周德旺' } },
}
