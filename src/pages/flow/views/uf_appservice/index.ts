import { cascade, defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

const service = defineForm('uf_appservice', {
  province: field.select('省份', lists.areas),
  city: field.select('城市', lists.areas),
  cityselect: field.select('服务城市', lists.areas),
}).outline()

const provinceWatch = cascade('province', ['city', 'cityselect'])

/** A request for service in a city. */
export default service.workflow('8a8ad0205c15b6b8015c32d3b8f62df4', 'APP服务申请', {
  any: {},
  'choose-city': { task: '选择省份和服务城市', edit: ['province', 'city', 'cityselect'], watchers: { province: provinceWatch } },
})
