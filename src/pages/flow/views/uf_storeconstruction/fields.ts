import { defineForm, field, type PageOf } from '@/flow'
import { lists } from '../shared/ids'
import { storeTypeField } from '../shared/stores'
import type * as lookups from './lookups.server'

export const construction = defineForm('uf_storeconstruction', {
  flowno: field.text('单号'),
  applydep: field.department('申请部门'),
  dealer: field.customer('经销商'),
  storetype: storeTypeField,
  storecategory: field.select('建店类别'),
  yzmd: field.record('原专卖店'),
  province: field.select('省份', lists.regions),
  city: field.select('城市', lists.regions),
  district: field.select('区县', lists.regions),
  storecode: field.text('专卖店编号'),
  zmdls: field.text('专卖店流水号'),
  bhhz: field.text('编号后缀'),
  bussinessphoto: field.files('商圈照'),
  storephoto: field.files('店铺原始照片'),
  sizehphoto: field.files('标准专卖店原始尺寸图'),
  wallfile: field.files('墙面附件'),
  clothfile: field.files('布艺附件'),
  comcontent: field.longText('沟通内容'),
  closeflow: field.select('关联物料回收流程'),
  /** The request whose recycled quantities stand in the rows. */
  recycledFrom: field.memo<string>(),
  uf_storeconstruction2: field.table('建店物料', {
    serialno: field.text('序号'),
    productcode: field.text('物料编码'),
    productname: field.record('物料名称'),
    unit: field.text('单位'),
    unitprice: field.money('单价'),
    quantity: field.number('标配数量'),
    recycling: field.number('回收数量'),
    reuseing: field.number('再利用数量'),
    remaining: field.number('剩余数量'),
    newconfig: field.number('新配数量'),
    giveoutnum: field.number('发放数量'),
    checknum: field.number('验收数量'),
    fee: field.money('费用'),
    issupp: field.yesNo('是否供应商发货'),
    suppman: field.record('供应商'),
    senddate: field.date('发货日期'),
    remark: field.text('备注'),
  }),
  ifptw: field.yesNo('是否有配套物料'),
  isfirstpass: field.yesNo('是否先行通过'),
  yskm: field.text('预算科目'),
  ysgk: field.text('预算归口'),
  ysamount: field.money('预算金额'),
  ysljamount: field.money('预算累计使用金额'),
  yskyamount: field.money('预算可用金额'),
  ysjeamount: field.money('预算结余金额'),
  signinfo: field.text('电子签署状态'),
  sqtgdate: field.date('申请通过日期'),
  wlfcdate: field.date('物料发出日期'),
  ystime: field.integer('验收用时(天)'),
  gggsbjdfp: field.files('广告公司报价单及发票'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof construction>

export const items = 'uf_storeconstruction2'
export const budget = ['yskm', 'ysgk', 'ysamount', 'ysljamount', 'yskyamount', 'ysjeamount'] as const
