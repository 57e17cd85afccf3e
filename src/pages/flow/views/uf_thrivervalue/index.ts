import { defineForm } from '@/flow'

/** By its table's name, an evaluation; its purpose is not recorded. */
export default defineForm('uf_thrivervalue', {}).outline().workflow('8a8ad0944a053b53014a0992f9492b75', '价值评估')
