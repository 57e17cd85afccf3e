import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

const { yes, no } = yesNoLists.common
const pricing = '8a8acee26eafd905016eb086c9e31037'
const withFactor = '8a8acee26ef494bc016ef82b8e571849'
const special = '8a8ad0f863a509810163a61c60ca7e46'

const plain = { cpsx: 'regular-goods', isoutdate: no, productid: '', colorid: '', tsprice: 0, tsdj: 0, zkl: 0.8, jglx: withFactor }
const paint = {
  ...plain,
  productname: '净味内墙乳胶漆 18L',
  storeid: 'NQ7018',
  wllx: '成品',
  colorid: 'YG1052',
  gw: 25,
  tsprice: 1.2,
  tsdj: 30,
  jqj: 270,
  unitprice2: 300,
  zkdj: '300 * 1.15 *0.8',
  unitprice: 276,
  buynum: 2,
  productprice: 552,
}
const putty = {
  ...plain,
  productname: '耐水腻子粉 20kg',
  storeid: 'FL3020',
  wllx: '辅料',
  gw: 20,
  jqj: 40,
  unitprice2: 40,
  zkdj: '40 * 0.75 * 1.1 *0.8',
  unitprice: 26.4,
  buynum: 5,
  productprice: 132,
}
const buying = (...uf_buydetail: (typeof paint)[]) => ({ tables: { uf_buydetail } })

export const sample: Sample = {
  main: { totalmoney: 684, isstock: yes, isoutdate: no, gqzkl: 0.5, addengineer: '', sfbhth: no, reason: '自住房翻新' },
  ...buying(paint, putty),
  layouts: {
    [pricing]: { main: { isoutdate: yes }, ...buying(paint, { ...putty, isoutdate: yes, productid: 'FL3020-0417' }) },
    '8a8ad0c34d28c31f014d36f7c5b00a0b': buying({ ...paint, cpsx: special }, putty),
  },
  refused: { [pricing]: buying({ ...paint, productname: '艺术漆新品 5L', storeid: 'YS9005', jqj: 0 }, { ...putty, storeid: '' }) },
  choices: {
    'uf_buydetail.cpsx': { 'regular-goods': '常规产品', [special]: '特货' },
    'uf_buydetail.jglx': { [withFactor]: '员工折扣价', 'list-price': '原价' },
  },
  others: {
    uf_bom_colorinfo: [
      { requestid: 'staff-colour-old', colorno: 'YG1052', wprice: 0.9, oprice: 1, updatedate: inDays(-400) },
      { requestid: 'staff-colour', colorno: 'YG1052', wprice: 1.2, oprice: 1.1, updatedate: inDays(-30) },
    ],
    uf_bom_info: [
      { requestid: 'staff-paint', bomid: 'NQ7018', bomdesc: paint.productname },
      { requestid: 'staff-putty', bomid: 'FL3020', bomdesc: putty.productname },
    ],
    v_price_gather: [
      { prodid: 'staff-paint', baseprice: 270 },
      { prodid: 'staff-putty', baseprice: 40 },
    ],
  },
}
