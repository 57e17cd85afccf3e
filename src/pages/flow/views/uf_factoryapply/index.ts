import { defineForm } from '@/flow'

/** A request to a factory. */
export default defineForm('uf_factoryapply', {}).outline().workflow('8a8ad09453d06acb015412c9586323fb', '工厂申请')
