import { defineForm, field } from '@/flow'

/** Asks to release a finished video. */
export default defineForm('uf_spxfsq', {})
  .outline({ xmname: field.text('视频名称'), tfqd: field.text('投放渠道'), spxffate: field.date('视频宣发时间') })
  .workflow('8a8acee27d03a64b017d03d68ed024c5', '视频宣发申请')
