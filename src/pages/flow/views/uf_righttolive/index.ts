import { defineForm } from '@/flow'

/** By its table's name, a right of residence; its purpose is not recorded. */
export default defineForm('uf_righttolive', {}).outline().workflow('8a8acee2725f1d6201726da30d1120ce', '居住权申请')
