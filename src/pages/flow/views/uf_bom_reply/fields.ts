import { beside, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

/** The type of BOM that has the product fields. */
export const finishedProduct = '8a8ad0a03a691636013a692ac1630051'
export const maintained = '8a8ad094561006d7015610683683105e'
export const notMaintained = '8a8ad094561006d7015610683683105d'
export const notPaint = '8a8acee283b1d1150183c14e0d584844'
/** The classes of the consumption tax, each with the VOC class that fixes it. */
export const taxClasses = [
  { id: '8a8ad0944c7cc8bd014c92b8b22642d4', name: 'A', voc: '8a8acee283b1d1150183c14e0d584843' },
  { id: '8a8ad0944c7cc8bd014c92b8b22642d5', name: 'B', voc: '8a8acee283b1d1150183c4dd868e5d31' },
  { id: '8a8ad0944c7cc8bd014c92b8b22642d6', name: 'C', voc: '8a8acee283b1d1150183c14e0d584842' },
  { id: '8a8ad0944c7cc8bd014c92b8b22642d7', name: 'D', voc: '8a8acee283b1d1150183c14e0d584841' },
]

const maintenance = (label: string) => field.select(label, { [maintained]: '是', [notMaintained]: '否' })

export const reply = defineForm('uf_bom_reply', {
  bomtype: field.select('BOM类型'),
  storeid: field.text('存货代码'),
  prodstyle: field.text('产品规格'),
  colorid: field.text('调色号'),
  bomid: field.text('物料编码'),
  haszbcp: field.integer('查重标记'),
  voc: field.select('VOC类别', beside(notPaint)),
  istax: field.select('消费税类别', beside(taxClasses[0]!.id)),
  istaxtext: field.text('消费税说明'),
  cpsyb: field.record('产品事业部'),
  cpjl: field.person('产品经理'),
  cpzj: field.person('产品总监'),
  hbbz: field.select('环保标准'),
  cpdc: field.select('产品档次'),
  cpjz: field.text('产品价值'),
  tgcl: field.text('推广策略'),
  cpgxtz: field.text('产品功效特征'),
  sfgxcp: field.select('是否高新产品'),
  estimateifmaintain: maintenance('产品估算是否维护'),
  materielifmaintain: maintenance('物料是否维护'),
  formulaifmaintain: maintenance('配方是否维护'),
  routeifmaintain: maintenance('工艺路线是否维护'),
  matsubmittime: field.dateTime('物料维护时间'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof reply>
