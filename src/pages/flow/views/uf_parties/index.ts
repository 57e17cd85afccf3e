import { defineForm, field } from '@/flow'

/** Two people share a room on a business trip. */
export default defineForm('uf_parties', {})
  .outline({
    partor: field.person('合住人'),
    tocities: field.record('出差城市'),
    creatormoney: field.money('本人住宿标准'),
    partormoney: field.money('合住人住宿标准'),
  })
  .workflow('8a8ad0c365c7ebb00165d1917c431edd', '合住申请')
