import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const period = (person: number, start: number, years: number) => ({
  cxr: personId(person),
  fwkssj: inDays(start),
  fwjssj: inDays(start + 365 * years),
  fwq: `${years}年`,
})

export const sample: Sample = {
  main: { isvlt: '是', reason: '外派参加涂料配方工程师资格培训，费用由公司承担' },
  tables: { uf_uf_special_sub: [period(20, 10, 2), period(21, 10, 2)] },
  layouts: {
    '8a8acee276d7c6330176dc3138a51f62': { main: { relation: '' } },
    '8a8acee276d7c6330176dc32fb571fb7': { main: { isvlt: '否', iszzlppx: 'other' } },
    '8a8acee27b723d1c017b7273fc071c18': { tables: { uf_uf_special_sub: [period(22, 10, 2), period(23, 10, 2)] } },
  },
  choices: {
    iszzlppx: { '8a8acee27b3335fb017b334fb99b0b17': '是', other: '否' },
    isqzqzlpx: { certificate: '是', none: '否' },
    trtype: { outside: '外派培训', inside: '内部专项培训' },
    ifrove: { '8a8acee276d7c6330176dc218dca1ab4': '是', pending: '否' },
  },
  others: {
    uf_uf_special_sub: [
      { requestid: 'colour-matching', ...period(22, -400, 2) },
      { requestid: 'chemical-safety', ...period(22, -900, 1) },
      { requestid: 'spraying', ...period(23, -200, 1) },
      { requestid: 'without-period', cxr: personId(23), fwkssj: '', fwjssj: '', fwq: '' },
    ],
  },
}
