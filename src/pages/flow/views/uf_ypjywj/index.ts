import { defineForm } from '@/flow'

/** Has a sample inspected. */
export default defineForm('uf_ypjywj', {}).outline().workflow('8a8ad02056d602910156da2e69383378', '样品检验')
