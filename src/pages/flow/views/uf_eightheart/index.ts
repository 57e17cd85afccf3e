import { defineForm } from '@/flow'

/** An appraisal by the company's "eight hearts". */
export default defineForm('uf_eightheart', {}).outline().workflow('8a8ad09560fd2e9b0161f8c536955e19', '八心评价')
