import type { Sample } from '@gateway/sample'
import { storePlaces } from '../shared/stores.server'

export const sample: Sample = {
  main: {
    storename: '南京江宁旗舰店',
    storeprovince: 'store-jiangsu',
    storecity: 'store-nanjing',
    storetown: 'store-jiangning',
    reason: '门店已通过验收，申请加入线上接单、到店服务。',
  },
  others: { selectitem: storePlaces('uf_joinotoo.storeprovince') },
}
