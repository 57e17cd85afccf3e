import { inDays, type Sample } from '@gateway/sample'
import { approvalTypes, documents, relatedCustomers } from '../shared/documents.server'

export const sample: Sample = {
  main: {
    title: '请协助安排工程样板打样',
    content: '客户要求下周看到三种颜色的真石漆样板，请协助安排调色和制板。',
    replytime: inDays(3),
    docment: 'colourStandard',
    customers: 'builder',
    higherlevel: '60',
  },
  choices: { spfs: approvalTypes, docment: documents, customers: relatedCustomers },
}
