import { pathsOf } from '@/utils/api'

/** The calls of the customer map. */
export const api = pathsOf([
  'addRecord',
  'getProvinceInfo',
  'getCityInfoByCode',
  'getCityGdpAndEpidemicInfo',
  'getCityEpidemicSituation',
  'getBusinessAreaByCityAndArea',
  'getCustStatisticalData',
  'getCustDistributionData',
  'getCustDataPage',
  'getCustDataPageByNew',
  'getCustInfoByCustId',
  'getCustStoreTypeNum',
  'getCustStorePropertyNum',
  'getCustStoresDataPage',
  'getCustStoresByCustId',
])
