import { defineForm } from '@/flow'

/** A task to put a problem right, by the name of its table. */
export default defineForm('uf_wtzgrwd', {}).outline().workflow('8a8acee27647c26101764a1285671490', '问题整改任务单')
