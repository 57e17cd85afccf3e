import type { Sample } from '@gateway/sample'
import { finishedProduct, notMaintained, notPaint, taxClasses } from './fields'

const vocNames = ['水性涂料', '溶剂型涂料，VOC≤420g/L', '溶剂型涂料，VOC>420g/L', '无溶剂涂料']
const taxTexts = ['水性涂料，免征消费税', 'VOC不高于420g/L，免征消费税', '按4%征收消费税', '无溶剂涂料，免征消费税']
const taxList = 'uf_bom_reply.istax'
const inLibrary = { storeid: 'NQ3600', prodstyle: '18L/桶', colorid: 'Y-0518' }
const unmaintained = { bomid: '', materielifmaintain: '', formulaifmaintain: '', routeifmaintain: '', matsubmittime: '' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    storeid: 'NQ3800',
    prodstyle: '18L/桶',
    colorid: 'Y-0518',
    bomid: '30038001',
    haszbcp: 0,
    istax: taxClasses[0]!.id,
    istaxtext: taxTexts[0]!,
    cpjz: '刷完一天即可入住',
    tgcl: '旗舰店首发，配合旧房翻新活动',
    cpgxtz: '净味、抗甲醛、耐擦洗',
    reason: '新品上市，申请建立物料和BOM',
  },
  layouts: {
    '3e28992295d344dfb76a99df09ef9772': { main: { ...unmaintained, storeid: 'NQ3900#1' } },
    '8a8acee27a9f784c017aa278c98b2521': { main: { ...unmaintained, ...inLibrary, prodstyle: '5L/罐' } },
    '597724677aa947f6aae68ffa273cb8ef': { main: { ...unmaintained, ...inLibrary, storeid: 'NQ3600（工程装）' } },
  },
  refused: {
    '3e28992295d344dfb76a99df09ef9772': { main: inLibrary },
    '8a8acee27a9f784c017aa278c98b2521': { main: { storeid: 'NQ3800', prodstyle: '18L/桶' } },
    a238b3071d12457ba7e73e480886deaf: { main: { estimateifmaintain: notMaintained } },
  },
  choices: {
    bomtype: { [finishedProduct]: '成品', 'semi-finished': '半成品' },
    voc: { ...Object.fromEntries(taxClasses.map(({ voc }, n) => [voc, vocNames[n]!])), [notPaint]: '非涂料' },
  },
  words: {
    产品事业部: ['家装漆事业部', '工程漆事业部'],
    环保标准: ['GB 18582-2020', 'HJ 2537-2014'],
    产品档次: ['高档', '中档', '经济型'],
  },
  others: {
    selectitem: [
      ...taxClasses.map(({ id, name }, n) => ({ id, typeid: taxList, objname: name, objdesc: taxTexts[n]! })),
      { id: 'no-consumption-tax', typeid: taxList, objname: '不涉及', objdesc: '非涂料，不属于消费税征收范围' },
    ],
    uf_bom_colorinfo: [{ requestid: 'colour-apricot', colorno: inLibrary.colorid }],
    uf_bom_info: [{ ...inLibrary, requestid: 'material-nq3600', bomid: '30036001', colorid: 'colour-apricot' }],
  },
}
