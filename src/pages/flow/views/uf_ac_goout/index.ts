import { assumed, defineForm, field } from '@/flow'

/** A pass for leaving the site in working hours. */
export default defineForm('uf_ac_goout', assumed({ outtime: field.dateTime('外出时间'), backtime: field.dateTime('预计返回时间') }))
  .outline()
  .workflow('8a8ad0944c7cc8bd014c9b8c533d24a5', '外出申请')
  .workflow('8a8ad0a0390e43040139287bcfc41364', '出门单')
  .layouts({
    '8a8ad0944c7cc8bd014c9b98478a24f8': {},
    '8a8ad0944c7cc8bd014c9b98ac5f250a': {},
    '8a8ad0944c7cc8bd014c9b9a0548251c': {},
    '8a8ad0a0390e430401392999b65216df': {},
    '8a8ad0a0390e4304013929a0d11b16f2': {},
  })
