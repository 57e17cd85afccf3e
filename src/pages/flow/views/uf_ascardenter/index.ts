import { defineForm } from '@/flow'

/** By its table's name, the entry of an asset card; its purpose is not recorded. */
export default defineForm('uf_ascardenter', {}).outline().workflow('8a8ad0944c6e3427014c741cd3e3219a', '资产卡片录入')
