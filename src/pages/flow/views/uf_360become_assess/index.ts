import { defineForm, field } from '@/flow'

/** The all-round assessment before somebody becomes a regular employee; the probation forms look it up. */
export default defineForm('uf_360become_assess', {
  reqman: field.person('被评估人'),
  hravg: field.number('评估平均分'),
  hrexplain: field.longText('人力资源部说明'),
})
  .outline()
  .workflow('8a8ad0b9695085d0016950ab24a301a1', '360转正评估')
