import { inDays, type Sample } from '@gateway/sample'

const valid = { begindate: inDays(1), enddate: inDays(90) }
const emulsion = { subno: 1, rawname: '苯丙乳液', busprice: 7.6, shipprice: 7.45, qyprice: 7.5, hyprice: 7.3, dutyprice: 7.3, ...valid }
const resin = { subno: 2, rawname: '水性丙烯酸树脂', busprice: 14.2, shipprice: 0, qyprice: 13.9, hyprice: 0, dutyprice: 13.9, ...valid }
const confirming = '8a8ad09441f05c060141f77a16ba4f6e'

export const sample: Sample = {
  main: { suppname: '江海树脂有限公司', asscutdate: `${inDays(1)} 17:00`, reason: '乳液与树脂季度询价' },
  tables: { uf_stock_enquiry_sub: [emulsion, resin] },
  layouts: { [confirming]: { tables: { uf_stock_enquiry_sub: [emulsion, { ...resin, begindate: '', enddate: '' }] } } },
  refused: { [confirming]: { tables: { uf_stock_enquiry_sub: [emulsion, { ...resin, shipprice: '', enddate: '' }] } } },
}
