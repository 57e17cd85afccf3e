import type { Sample } from '@gateway/sample'
import { chengdu, ningbo } from '../shared/customerAccounts.server'
import { no, yes } from '../shared/staffMarketing'
import { introduced, projects } from '../shared/staffMarketing.server'
import { types } from './fields'

const deciding = '8a8ace588533767d018533a28a4d0372'
const project = {
  ywtype: types.project,
  khjs: '小区物业公司',
  businessprief: introduced.businessprief,
  sfjxscj: '',
  cjmd: '',
  cjcustomer: '',
  shbm: '',
}
const paint = { wlname: '净味内墙乳胶漆', wlgg: '18L/桶' }
const primer = { wlname: '抗碱封闭底漆', wlgg: '5L/桶' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    ...introduced,
    ywtype: types.home,
    khjs: '同事的邻居，新房业主',
    businessprief: '三室两厅新房，墙面约 320 平方米，下月初进场。',
    sfjxscj: yes,
    sfkqycj: '',
    sfkqy: '',
    cjmd: 'deal-store-yinzhou',
    cjcustomer: ningbo.id,
    shbm: ningbo.code,
    cjje: 3160,
    cjcpsm2: '内墙乳胶漆 4 桶，底漆 2 桶。',
    zhj: 3160,
  },
  tables: {
    uf_khxfmx: [
      { wlcode: 'deal-paint', ...paint, gmsl: 4, djprice: 680, cpcjje: 2720 },
      { wlcode: 'deal-primer', ...primer, gmsl: 2, djprice: 220, cpcjje: 440 },
    ],
  },
  layouts: {
    [deciding]: { main: { sfjxscj: '', cjmd: '', cjcustomer: '', skpzfj: '', shbm: '', cjje: '', cjcpsm2: '', jxssfscdd: '' } },
    '8a8ace588529368101852a713222458b': { main: project },
    '8a8ace588529368101852abf8c9948c9': { main: { ...project, sfkqycj: yes, sfkqy: no } },
    '8a8ace5886393c3201863a6dab7b3390': { main: { sfjxscj: no, notakeexp: '业主已自行购漆。', cjmd: '', cjcustomer: '', shbm: '' } },
  },
  refused: { [deciding]: { main: { sfjxscj: yes, cjmd: 'deal-store-yinzhou', zhj: '' }, tables: { uf_khxfmx: [] } } },
  choices: {
    projectname: projects,
    sfkqy: { [yes]: '是', [no]: '否' },
    ywtype: { [types.home]: '家庭装修', [types.project]: '工程项目', [types.other]: '其他业务' },
    cjmd: { 'deal-store-yinzhou': '宁波鄞州专卖店', 'deal-store-wuhou': '成都武侯专卖店' },
    cjcustomer: { [ningbo.id]: ningbo.name, [chengdu.id]: chengdu.name },
    'uf_khxfmx.wlcode': { 'deal-paint': 'NQ1806', 'deal-primer': 'DQ0502' },
  },
  words: { 是否生成订单: ['是', '否'], 跟进进度: ['初步接洽', '已送样板', '商务谈判'] },
  others: {
    v_store_all: [
      { requestid: 'deal-store-yinzhou', dealer: ningbo.id },
      { requestid: 'deal-store-wuhou', dealer: chengdu.id },
    ],
    v_cust: [ningbo, chengdu].map(({ id, name }) => ({ requestid: id, customername: name })),
    uf_bom_info: [
      { requestid: 'deal-paint', bomdesc: paint.wlname, prodstyle: paint.wlgg },
      { requestid: 'deal-primer', bomdesc: primer.wlname, prodstyle: primer.wlgg },
    ],
  },
}
