import { cascade, defineForm, keysOf } from '@/flow'
import { catalogueEntry } from '../shared/serviceCatalogue'

const choice = defineForm('uf_itss_catalogue', catalogueEntry).outline()

const watchServicearea = cascade('servicearea', ['servicebelong', 'servicemodule'])

/** A request that names an entry of the IT department's catalogue of services. */
export default choice.provisional().workflow('service-catalogue', 'IT服务目录申请', {
  'choose-catalogue-entry': { task: '选择服务领域、归属和模块', edit: keysOf(catalogueEntry), watchers: { servicearea: watchServicearea } },
})
