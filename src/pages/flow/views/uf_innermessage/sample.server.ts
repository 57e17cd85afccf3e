import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { ORGANIZATION_ENTRANCE_ID } from '../../../../config/constants'
import { documents, relatedCustomers } from '../shared/documents.server'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    title: '外墙漆色差反馈',
    content: '<p>客户反馈上周发出的外墙漆有轻微色差，请调取留样比对，周五前答复。</p>',
    doc: 'colourStandard',
    customerid: 'dealer',
  },
  choices: { doc: documents, customerid: relatedCustomers },
  others: { humres: [{ id: personId(2), extrefobjfield10: ORGANIZATION_ENTRANCE_ID }] },
}
