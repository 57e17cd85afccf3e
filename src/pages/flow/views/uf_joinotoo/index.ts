import { assumed, cascade, defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

const watchStoreprovince = cascade('storeprovince', ['storecity', 'storetown'])

/** A store joins, and is entered with its location. */
export default defineForm('uf_joinotoo', {
  ...assumed({ storename: field.text('门店名称'), dealer: field.customer('经销商'), storeaddress: field.text('门店地址') }),
  storeprovince: field.select('门店所在省', lists.regions),
  storecity: field.select('门店所在市', lists.regions),
  storetown: field.select('门店所在区镇', lists.regions),
})
  .outline()
  .workflow('8a8ad0944f4fd12c014f5d39b8480197', '门店加盟申请', {
    '8a8ad0944f4fd12c014f5d387681018b': {
      edit: ['storeprovince', 'storecity', 'storetown'],
      watchers: { storeprovince: watchStoreprovince },
    },
    '8a8ad020582cd89d01584334e40c18f8': {},
    '8a8ad0944f4fd12c014f5d374c590163': {},
    '8a8ad0944fb54b65014fba112e1a0540': {},
    '8a8ad094515b9b7501517c5a66ef121c': {},
  })
