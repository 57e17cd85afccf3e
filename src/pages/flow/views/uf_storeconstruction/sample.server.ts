import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'
import { flagshipStore, refittedStore, shopFront, standardStore } from '../shared/stores'
import { storePlaces, storeTypes } from '../shared/stores.server'

const { yes, no } = yesNoLists.standard
const rebuilt = '8a8ad0955e5b5f9c015e74ed1d670a0a'

const item = (productname: string, productcode: string, unit: string, unitprice: number, quantity: number) => ({
  productname,
  productcode,
  unit,
  unitprice,
  quantity,
  recycling: 0,
  reuseing: 0,
  remaining: 0,
  newconfig: quantity,
  giveoutnum: quantity,
  checknum: '',
  fee: unitprice * quantity,
  senddate: inDays(-12),
  remark: '',
})
const materials = (suppman: string) => ({
  uf_storeconstruction2: [
    { ...item('rack', 'ZJ-1201', '组', 1200, 4), issupp: yes, suppman },
    { ...item('counter', 'JD-1801', '张', 3600, 1), issupp: no, suppman: '' },
  ],
})

export const sample: Sample = {
  lookupsOnlyFill: { except: ['8a8acee27b77fe74017b7abe13d11291', '8a8ad0a03f2bc884013f3c9309091abd'] },
  main: {
    storetype: standardStore,
    yzmd: '',
    province: 'store-shandong',
    city: 'store-jinan',
    district: 'store-licheng',
    storecode: '320087',
    zmdls: '0087',
    bhhz: '',
    comcontent: '背景墙用艺术漆，窗帘布艺由经销商自备。',
    closeflow: '',
    ifptw: yes,
    isfirstpass: yes,
    yskm: '专卖店建设费',
    ysgk: '渠道发展部',
    ysamount: 600_000,
    ysljamount: 412_000,
    yskyamount: 188_000,
    ysjeamount: 179_600,
    signinfo: '',
    sqtgdate: inDays(-20),
    wlfcdate: inDays(-12),
    ystime: '',
    reason: '经销商在历城建材城租下临街铺面120平方米，申请建店。',
  },
  tables: materials('display-maker'),
  layouts: {
    '8a8acee27b77fe74017b7abe13d11291': { main: { storecode: '', zmdls: '0112', storetype: flagshipStore } },
    '8a8ad0a03f2bc884013f3c9309091abd': {
      main: { storecode: '', zmdls: '0113', storetype: refittedStore, storecategory: rebuilt, yzmd: 'store-original' },
    },
    '8a8ad0a03af3785a013af8b60ccd26d9': { tables: materials('') },
    '8a8acee2816564f901816694bc86334a': { main: { flowno: 'JD-0087' } },
    '8a8acee26cfb31c6016cff4e9542675b': { main: { storetype: flagshipStore } },
    '8a8ad0de670634db016710bc596c3eff': { main: { storetype: shopFront } },
  },
  // Their number would be that of the other samples.
  refused: {
    '8a8acee27b77fe74017b7abe13d11291': { main: { zmdls: '0087', storetype: standardStore } },
    '8a8ad0a03f2bc884013f3c9309091abd': { main: { zmdls: '0087', yzmd: '' } },
  },
  choices: {
    applydep: { '8a8ad0a038d53d3a0138d58b16cf006b': '装修漆事业部' },
    dealer: { 'store-dealer': '济南泉城家居建材有限公司' },
    storetype: storeTypes,
    storecategory: { 'store-new': '新建', [rebuilt]: '重装' },
    yzmd: { 'store-original': '济南历城专卖店' },
    closeflow: { 'store-recycled': 'HS-0215' },
    'uf_storeconstruction2.productname': { rack: '色卡展架', counter: '接待台' },
    'uf_storeconstruction2.suppman': { 'display-maker': '常州华艺展示器材有限公司', 'sign-maker': '无锡明辉标识有限公司' },
  },
  others: {
    selectitem: storePlaces,
    requestbase: [
      { id: 'store-original', requestname: '专卖店建设申请-济南历城', isfinished: 1 },
      { id: 'store-recycled', requestname: '专卖店物料回收-济南泉城家居建材', isfinished: 1 },
    ],
    uf_storeconstruction: [{ requestid: 'store-original', storecode: '320015' }],
    uf_transdestroyrecycle: [{ requestid: 'store-recycled', lcid: 'HS-0215', zmdtype: standardStore, customerin: 'store-dealer' }],
    uf_transdesrecycle: [{ requestid: 'store-recycled', productno: 'rack', productdesc: '色卡展架 1.2米', hsnum: 4, wsynum: 2 }],
    electrsigninfo: [{ htcano: 'JD-0087', isfinish: '1', isdelete: 0 }],
  },
}
