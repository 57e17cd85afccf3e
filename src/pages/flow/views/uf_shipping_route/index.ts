import { cascade, defineForm, field, keysOf } from '@/flow'
import { lists } from '../shared/ids'

const area = (label: string) => field.select(label, lists.areas)
const places = {
  sendcity: area('发货地'),
  jcity: area('发货城市'),
  jcountry: area('发货区县'),
  rececity: area('收货地'),
  scity: area('收货城市'),
  scountry: area('收货区县'),
}

/** Each end of the route offers the places under its own. */
const watchSendcity = cascade('sendcity', ['jcity', 'jcountry'])
const watchRececity = cascade('rececity', ['scity', 'scountry'])

/** A route on which goods are shipped, from one place to another. */
export default defineForm('uf_shipping_route', places)
  .outline()
  .provisional()
  .workflow('shipping-route', '运输线路申请', {
    'route-cities': {
      task: '选择发货和收货的城市、区县',
      edit: keysOf(places),
      watchers: { sendcity: watchSendcity, rececity: watchRececity },
    },
  })
