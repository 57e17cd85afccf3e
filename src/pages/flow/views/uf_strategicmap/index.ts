import { defineForm } from '@/flow'

/** A strategy map. */
export default defineForm('uf_strategicmap', {}).outline().workflow('8a8ad0b967592dd301675b1b1f3e0cd0', '战略地图')
