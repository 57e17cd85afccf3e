import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  tables: {
    uf_zyllyy_sub: [
      { xh: '1', yydate: inDays(2) },
      { xh: '2', yydate: inDays(9) },
    ],
  },
  choices: {
    'uf_zyllyy_sub.yyr': { 'therapy-booker': '林浩' },
    'uf_zyllyy_sub.yytime': { 'therapy-noon': '12:30-13:10', 'therapy-evening': '17:40-18:20' },
  },
}
