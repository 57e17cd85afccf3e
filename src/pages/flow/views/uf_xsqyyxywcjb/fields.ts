import { defineForm, field, keysOf, type PageOf } from '@/flow'
import { decision, lead } from '../shared/staffMarketing'
import type * as lookups from './lookups.server'

export const types = {
  home: '8a8ace588519d9f001851a224beb1847',
  project: '8a8ace588519d9f001851a224beb1848',
  other: '8a8ace58862ff7f00186305768bb124c',
}

const everyType = {
  khjs: field.text('客户介绍'),
  busprovince: field.select('业务省份'),
  buscity: field.select('业务城市'),
  busaddress: field.text('业务地址'),
  linkman: field.text('联系人'),
  linkphone: field.text('联系电话'),
  businessprief: field.longText('业务简介'),
}
const beyondHome = {
  jfgjrmp: field.files('甲方关键人名片'),
  qtzmcl: field.files('其他证明材料'),
  khxmlxr: field.text('客户项目联系人'),
  custgw: field.text('联系人岗位'),
  clientproject: field.text('客户项目'),
}
const project = {
  ...lead,
  city: field.select('项目城市'),
  country: field.select('项目区县'),
  xmgjjd: field.select('项目跟进进度'),
  state: field.select('项目状态'),
  gczj: field.money('工程造价'),
  htje: field.money('合同金额'),
  remarks: field.longText('备注'),
}

export const report = defineForm('uf_xsqyyxywcjb', {
  ywtype: field.select('业务类型'),
  ...everyType,
  ...beyondHome,
  sfjxscj: decision('是否经销商承接'),
  jxssfscdd: field.select('经销商是否生成订单'),
  sfkqycj: decision('是否跨区域承接'),
  sfkqy: field.select('是否跨区域'),
  notakeexp: field.longText('不承接说明'),
  cjmd: field.record('成交门店'),
  cjcustomer: field.customer('成交经销商'),
  shbm: field.text('商户编码'),
  cjje: field.money('成交金额'),
  cjcpsm2: field.longText('成交产品说明'),
  skpzfj: field.files('收款凭证'),
  xczp: field.files('现场照片'),
  bjd: field.files('报价单'),
  uf_khxfmx: field.table('客户消费明细', {
    wlcode: field.record('物料编码'),
    wlname: field.text('产品名称'),
    wlgg: field.text('规格'),
    gmsl: field.number('购买数量'),
    djprice: field.money('单价'),
    cpcjje: field.money('产品成交金额'),
  }),
  zhj: field.money('消费合计'),
  ...project,
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof report>

export const typeFields = keysOf(beyondHome)
export const businessFields = [...keysOf(everyType), ...typeFields]
export const projectFields = keysOf(project)
export const proofs = ['skpzfj', 'xczp', 'bjd'] as const
export const consumption = ['uf_khxfmx', 'zhj'] as const
export const storeDeal = [...proofs, 'cjcustomer', 'cjmd', ...consumption] as const
export const regionDecision = ['sfkqycj', 'sfkqy'] as const
