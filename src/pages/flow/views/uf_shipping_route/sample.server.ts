import type { Sample } from '@gateway/sample'
import { lists } from '../shared/ids'

const areas = [
  ['hubei', '湖北省', ''],
  ['wuhan', '武汉市', 'hubei'],
  ['yichang', '宜昌市', 'hubei'],
  ['hunan', '湖南省', ''],
  ['changsha', '长沙市', 'hunan'],
  ['zhuzhou', '株洲市', 'hunan'],
] as const

export const sample: Sample = {
  main: {
    sendcity: 'hubei',
    jcity: 'wuhan',
    jcountry: '',
    rececity: 'hunan',
    scity: 'changsha',
    scountry: '',
    reason: '湖南客户改由湖北工厂发货，新增线路',
  },
  others: {
    selectitem: areas.map(([id, objname, pid]) => ({ id, objname, pid, typeid: lists.areas })),
  },
}
