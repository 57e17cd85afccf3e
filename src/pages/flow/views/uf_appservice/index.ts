import { defineForm, field, orElse, type PageOf } from '@/flow'

const areas = '8a8ad09d3bae3afd013bb0f39dc724ed'

const service = defineForm('uf_appservice', {
  province: field.select('省份', areas),
  city: field.select('城市', areas),
  cityselect: field.select('服务城市', areas),
}).outline()

/** Both fields offer the cities of the province; when those don't come, they offer what they did. */
async function provinceWatch({ formData, loadOptions }: PageOf<typeof service>) {
  for (const key of ['city', 'cityselect'] as const) await orElse(loadOptions(key, formData.province), undefined, 'failed')
}

/** A request for service in a city. */
export default service.workflow('8a8ad0205c15b6b8015c32d3b8f62df4', 'APP服务申请', {
  'choose-city': { edit: ['province', 'city', 'cityselect'], watchers: { province: provinceWatch } },
})
