import { inDays, type Sample } from '@gateway/sample'

const away = '8280819870aef6050170af0e6f0b001c'
const types = { 'in-office': '在司办公', [away]: '出差' }

export const sample: Sample = {
  main: { reason: '下周行程报备' },
  tables: {
    uf_ministersubtable: [
      { tripdate: inDays(7), amxctype: 'in-office', amaddress: '', pmxctype: away, pmaddress: '成都工厂' },
      { tripdate: inDays(8), amxctype: away, amaddress: '', pmxctype: 'in-office', pmaddress: '' },
    ],
  },
  choices: { 'uf_ministersubtable.amxctype': types, 'uf_ministersubtable.pmxctype': types },
}
