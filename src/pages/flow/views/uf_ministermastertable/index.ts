import { decisive, defineForm, field } from '@/flow'

const needsPlace = '8280819870aef6050170af0e6f0b001c'

/** Where a minister will be, by mornings and afternoons. */
export default defineForm('uf_ministermastertable', {
  uf_ministersubtable: field.table('行程明细', {
    ...decisive({ tripdate: field.date('日期') }),
    amxctype: field.select('上午行程类型'),
    amaddress: field.text('上午地点'),
    pmxctype: field.select('下午行程类型'),
    pmaddress: field.text('下午地点'),
  }),
})
  .outline()
  .workflow('8280819870aef6050170b05219730109', '部长行程', {
    any: {},
    places: {
      task: '填写上午和下午的地点',
      edit: ['uf_ministersubtable.amaddress', 'uf_ministersubtable.pmaddress'],
      doAfterGetData({ rows, require }) {
        for (const row of rows('uf_ministersubtable')) {
          require('amaddress', row.amxctype === needsPlace, row)
          require('pmaddress', row.pmxctype === needsPlace, row)
        }
      },
    },
  })
