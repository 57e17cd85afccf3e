import type { Sample } from '@gateway/sample'
import { chengdu, ningbo } from '../shared/customerAccounts.server'

const moving = (adjustcash: number) => ({
  uf_exportcashs: [{ custname: ningbo.name, rebatecash: 12600, adjustcash }],
  uf_importcashs: [{ custname: chengdu.name, adjustcash }],
})

export const sample: Sample = {
  main: { reason: '两家客户同属一位经营者，双方已书面同意调拨返利。' },
  tables: moving(8000),
  refused: { any: { tables: moving(15000) } },
}
