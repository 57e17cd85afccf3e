import { defineForm } from '@/flow'

/** The first record of a project. */
export default defineForm('uf_firstrecord', {}).outline().workflow('8a8acee272928aea0172933af6ac1d50', '项目首次备案')
