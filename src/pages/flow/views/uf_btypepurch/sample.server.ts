import { inDays, type Sample } from '@gateway/sample'

const platform = '8a8acee26e81d110016e887dfa6f15cc'
const spareParts = '8a8acee277d96a3b0177ecab595e0589'
const suppliers = { 'b-safety': '安捷劳保用品有限公司', 'b-hardware': '恒力五金机电有限公司' }
type Supplier = keyof typeof suppliers

const listing = (
  priceno: string,
  materialscode: string,
  companycode: string,
  price: number,
  supplier: Supplier,
  from: number,
  to: number,
) => ({
  priceno,
  materialscode,
  platform,
  companycode,
  price,
  suppliercode: supplier,
  suppliername: suppliers[supplier],
  begindate: inDays(from),
  enddate: inDays(to),
  createdate: inDays(from),
})

const unpriced = { wlbm: '', price: '', gysbm: '', gysmc: '', bjd: '', historyprice: '', hbjd: '' }
const line = (wlno: string, bomname: string, bomtype: string) => ({ ...unpriced, purchasingpt: platform, wlno, bomname, bomtype })
const gloves = line('gloves', '丁腈防护手套', 'protective')
const bags = line('bags', '200目过滤袋', spareParts)
const seals = line('seals', '分散机机械密封', spareParts)
const online = { ...line('', '标签打印纸', 'stationery'), purchasingpt: 'online', wlbm: 'DS-58213', price: 18.5, gysmc: '优选办公商城' }
const pricing = '8a8ad0945548e36a0155d8e82e722952'

export const sample: Sample = {
  main: { companycode: '1010', reason: '车间劳保用品及备件月度补货' },
  tables: {
    uf_btypepurchsub: [
      { ...gloves, price: 7, gysbm: 'b-hardware', gysmc: suppliers['b-hardware'], bjd: 'BJ0102', historyprice: 7, hbjd: 'BJ0102' },
      online,
    ],
  },
  layouts: { [pricing]: { tables: { uf_btypepurchsub: [gloves, bags, seals] } } },
  refused: { [pricing]: { tables: { uf_btypepurchsub: [{ ...gloves, purchasingpt: '' }, online] } } },
  choices: {
    'uf_btypepurchsub.purchasingpt': { [platform]: '线下采购', online: '电商平台' },
    'uf_btypepurchsub.bomtype': { protective: '劳保用品', stationery: '办公用品', [spareParts]: '备品备件' },
    'uf_btypepurchsub.wlno': { gloves: '60010021', bags: '60030108', seals: '60030245' },
    'uf_btypepurchsub.gysbm': { 'b-safety': 'GYS20318', 'b-hardware': 'GYS20455' },
    'uf_btypepurchsub.bjd': { BJ0102: 'BLJG-0102' },
    'uf_btypepurchsub.hbjd': { BJ0102: 'BLJG-0102' },
  },
  others: {
    // The company's own price is lower for the gloves and higher for the bags; that of the seals has run out.
    uf_price_b: [
      listing('BJ0101', 'gloves', '0001', 8, 'b-safety', -60, 300),
      listing('BJ0102', 'gloves', '1010', 7, 'b-hardware', -30, 0),
      listing('BJ0101', 'bags', '0001', 12.5, 'b-safety', -60, 300),
      listing('BJ0102', 'bags', '1010', 13, 'b-hardware', -30, 300),
      listing('BJ0100', 'seals', '0001', 460, 'b-hardware', -400, -1),
    ],
    uf_bnonproduct: ['0100', '0101', '0102'].map(number => ({ requestid: `BJ${number}`, flowno: `BLJG-${number}` })),
    uf_supplier: [
      { requestid: 'b-safety', flowno: 'GYS20318' },
      { requestid: 'b-hardware', flowno: 'GYS20455' },
    ],
  },
}
