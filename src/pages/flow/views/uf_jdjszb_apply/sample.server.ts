import { inDays, type Sample } from '@gateway/sample'
import { progress, settlement, warranty } from './feeTypes'

export const sample: Sample = {
  main: {
    project: '成都工厂成品库扩建工程',
    supplier: '四川华川建设工程有限公司',
    feetype: [warranty, progress, settlement],
    bqbsamount: 360000,
    jsbsamount: 1265000,
    jsamount: 1240000,
    zbjamount: 37200,
    zbq: '2年',
    ysdate: inDays(-735),
    reason: '已达到合同约定的付款条件',
  },
  choices: { feetype: { [progress]: '进度款', [settlement]: '结算款', [warranty]: '质保金' } },
}
