import { defineForm } from '@/flow'

/** An evaluation of staff. */
export default defineForm('uf_mevaluation', {}).outline().workflow('8a8acee2724ad50a01724eab5a8b248b', '人员评价')
