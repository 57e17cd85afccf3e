import { field } from '@/flow'

/** One list holds the service areas, what belongs to each, and the modules of that. */
export const catalogue = '8a8ad0205d362862015d3ad4ab0657a2'

export const catalogueEntry = {
  servicearea: field.select('服务领域', catalogue),
  servicebelong: field.select('服务归属', catalogue),
  servicemodule: field.select('服务模块', catalogue),
}
