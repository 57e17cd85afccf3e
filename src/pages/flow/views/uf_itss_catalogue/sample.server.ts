import type { Sample } from '@gateway/sample'
import { catalogueOptions, sampleEntry } from '../shared/serviceCatalogue.server'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { ...sampleEntry, reason: '销售订单的问题应归入SAP销售分销模块' },
  others: { selectitem: catalogueOptions },
}
