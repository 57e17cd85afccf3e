import { defineForm } from '@/flow'

/** Records what a department draws from stock. */
export default defineForm('uf_stock_bmlydtb', {}).outline().workflow('8a8ad0a03eeb17d1013eedcf3b740502', '部门领用单填报')
