import { assumed, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const component = {
  factory: field.text('工厂'),
  serialnum: field.text('序号'),
  no: field.text('项目号'),
  protype: field.text('项目类别'),
  comno: field.text('组件编号'),
  comdescribe: field.text('组件描述'),
  materialname: field.text('物料名称'),
  chdm: field.text('存货代码'),
  comamount: field.number('组件数量'),
  unit: field.text('单位'),
  comtext: field.text('组件文本'),
  related: field.text('成本核算相关'),
  partsloss: field.text('部件损耗'),
  aternative: field.text('替代组'),
  aternativepriority: field.text('替代优先级'),
  aternativepolicy: field.text('替代策略'),
  possibility: field.text('使用可能性'),
}

export const formula = defineForm('uf_productformula2', {
  materialcode: field.text('物料编码'),
  materialcode1: field.text('第二物料编码'),
  industry: field.select('所属行业'),
  factoryNames: field.text('生产工厂', { saved: false }),
  relateflow: field.request('相关流程'),
  issmallchange: field.select('是否微调'),
  sfgl: field.select('是否关联'),
  chooseQuestion: field.button('同步SAP'),
  uf_factorybom: field.table('各工厂配方抬头明细', {
    factoryid: field.text('工厂'),
    basicamount: field.number('基本数量'),
    issuccess: field.text('同步结果'),
    version: field.text('版本'),
    issuccess1: field.text('第二物料同步结果'),
    version1: field.text('第二物料版本'),
  }),
  uf_sformula: field.table('配方明细', {
    ...assumed({ materialname: field.text('物料名称') }),
    yesno: field.select('是否同步'),
    issuccess: field.text('同步结果'),
    sversion: field.text('SAP版本'),
  }),
  /** The components as they are stored. Where they are only read, `uf_bom2_data` shows in their place. */
  uf_bom2: field.table('组件', { ...component, related: field.select('成本核算相关') }),
  uf_bom2_data: field.table('组件明细', component, { saved: false }),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof formula>
