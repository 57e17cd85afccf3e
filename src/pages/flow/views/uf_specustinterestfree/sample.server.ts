import { inDays, type Sample } from '@gateway/sample'
import { codesOf, division, ningbo } from '../shared/customerAccounts.server'

export const sample: Sample = {
  main: {
    dealercode: ningbo.finance,
    dept: division,
    dealername: ningbo.name,
    regiontype: '宁波市',
    basicintrate: 4.35,
    overduerate: 8.7,
    validfrom: inDays(1),
    validto: inDays(180),
    description: '该经销商承接的保障房项目回款周期较长，申请半年内执行优惠利率。',
  },
  choices: { dealercode: codesOf('finance', ningbo), dept: { [division]: '工程直销部' } },
}
