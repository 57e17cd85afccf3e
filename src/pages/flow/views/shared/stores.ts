import { field } from '@/flow'

export const storeTypeField = field.select('专卖店类型', '8a8ad0a039b8615c0139b9bf4d270429')
/** The provinces in which stores stand, with their cities and districts below them. */
export const storeRegions = '8a8ad0a03bdfcae1013c046b2c520f3b'
