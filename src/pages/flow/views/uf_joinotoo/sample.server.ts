import type { Sample } from '@gateway/sample'
import { storePlaces } from '../shared/stores.server'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    storename: '济南历城旗舰店',
    storeaddress: '济南市历城区花园路86号',
    storeprovince: 'store-shandong',
    storecity: 'store-jinan',
    storetown: 'store-licheng',
    reason: '门店已通过验收，申请加入线上接单、到店服务。',
  },
  choices: { dealer: { 'store-dealer': '济南泉城家居建材有限公司' } },
  others: { selectitem: storePlaces },
}
