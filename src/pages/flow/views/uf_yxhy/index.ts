import { defineForm } from '@/flow'

/** Puts forward a meeting as an example to others. */
export default defineForm('uf_yxhy', {}).outline().workflow('8a8acee271ee51b90171f21632261cc1', '优秀会议评选', {
  '8a8acee271ee51b90171f1f542d90e73': {},
  '8a8acee271ee51b90171f2010e44122a': {},
  '8a8acee271ee51b90171f203e3621a17': {},
  '8a8acee272e64e500172eadf8a892848': {},
  '8a8acee272e64e500172eae108c22866': {},
  '8a8acee272e64e500172eaf1f17f2ac4': {},
})
