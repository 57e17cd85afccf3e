import { defineForm } from '@/flow'

/** Applies for an evaluation on six counts. */
export default defineForm('uf_six_eval_apply', {}).outline().workflow('8a8acee279cdacae0179cf5dfd7a19ed', '六项评价申请')
