import { assumed, beside, type Columns, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'
import { states } from './options'

const languages = field.select('语种', '8a8ad09445f5b7720145f8abd6ef3cac')
const number = field.text('序号')
const material = field.text('物料名称')
const pictures = field.files('图片资料')
const remark = field.longText('备注')

/** A table by its number. The keys of its columns end in that number less one. */
const table = (n: number, columns: Columns) =>
  field.table(`设计需求单-子表${n}`, Object.fromEntries(Object.entries(columns).map(([key, column]) => [`${key}${n - 1}`, column])))

const productLine = (packspec: Columns[string], cartonspec: Columns[string]) => ({
  pid: number,
  salechannel: field.checks('销售渠道', '8a8ad09445f5b7720145f8a2865a3c9d'),
  languages,
  proname: field.text('产品名称'),
  engname: field.text('英文名称'),
  funcpoint: field.text('功能卖点'),
  proposition: field.select('产品定位', '8a8ad09445f5b7720145f8ad30553ce6'),
  refergoods: field.longText('同档次/参考竞品'),
  procopy: field.files('产品文案'),
  packspec,
  cartonspec,
  packmark: field.checks('包装产品标识', '8a8ad09445f5b7720145f8b09c6e3d1e'),
  othermark: field.checks('其他标识要求', '8a8ad09445f5b7720145f8b1bf723d25'),
  remark,
})
const anyProductLine = assumed(productLine(field.checks('包装规格'), field.checks('纸箱规格')))
const anyMaterials = assumed({ pid: number, manualname: material, imagedate: pictures, remark })

export const tables = {
  uf_desreq_sub01: table(
    1,
    productLine(
      field.checks('乳胶漆包装规格', '8a8ad09445f5b7720145f8b4b2543d7d'),
      field.checks('乳胶漆纸箱规格', '8a8ad09445f5b7720145f8b85eb33e05'),
    ),
  ),
  uf_desreq_sub02: table(
    2,
    productLine(
      field.checks('木器漆包装规格', '8a8ad09445f5b7720145f8bb3c963e76'),
      field.checks('木器漆纸箱规格', '8a8ad09445f5b7720145f8bc5dc53e81'),
    ),
  ),
  uf_desreq_sub03: table(
    3,
    productLine(
      field.checks('家具漆包装规格', '8a8ad09445f5b7720145f8cb51a63f47'),
      field.checks('家具漆纸箱规格', '8a8ad09445f5b7720145f8cc79cb3f52'),
    ),
  ),
  uf_desreq_sub04: table(4, anyProductLine),
  uf_desreq_sub05: table(5, anyProductLine),
  uf_desreq_sub06: table(6, anyProductLine),
  uf_desreq_sub07: table(
    7,
    productLine(field.checks('防水涂料包装规格', '8a8ad09445f5b7720145f8d8fbc24049'), field.text('防水涂料纸箱规格')),
  ),
  uf_desreq_sub08: table(8, anyProductLine),
  uf_desreq_sub09: table(9, {
    pid: number,
    matername: material,
    matertype: field.select('物料类型', '8a8ad09445fdc6f60145fddf8a281329'),
    plannum: field.select('规划P数', '8a8ad09445fdc6f60145fde2e68213f0'),
    size: field.select('规格尺寸', '8a8ad09445fdc6f60145fde52d36144d'),
    imagedate: pictures,
    remark,
  }),
  uf_desreq_sub10: table(10, anyMaterials),
  uf_desreq_sub11: table(11, anyMaterials),
  uf_desreq_sub12: table(12, anyMaterials),
  uf_desreq_sub13: table(13, anyMaterials),
  uf_desreq_sub14: table(14, {
    pid: number,
    manualname: material,
    manualtype: field.select('物料类型', '8a8ad09445fdc6f60145fe04b6161e72'),
    plannum: field.select('规划P数', '8a8ad09445fdc6f60145fe85ebf81f46'),
    size: field.select('规格尺寸', '8a8ad09445fdc6f60145fe094da01ec9'),
    imagedate: pictures,
    languages,
    graloc: field.select('档次定位', '8a8ad09445fdc6f60145fe7e29751f0b'),
    remark,
  }),
  uf_desreq_sub15: table(15, anyMaterials),
  uf_desreq_sub16: table(16, {
    pid: number,
    manualname: material,
    size: field.select('规格尺寸', '8a8ad09445fdc6f60145fe93da602018'),
    imagedate: pictures,
    remark,
  }),
  uf_desreq_sub17: table(17, anyMaterials),
  uf_desreq_sub18: table(18, anyMaterials),
  uf_desreq_sub19: table(19, {
    pid: number,
    manualname: material,
    size: field.text('规格尺寸'),
    reason: field.select('修改原因', '8a8ad09445fdc6f60145fe957582202e'),
    remark,
  }),
}

export const request = defineForm('uf_packdesignreq', {
  programsort: field.select('项目类别'),
  programsort2: field.select('项目二级类别'),
  producttype: field.checks('产品类型'),
  demandtype: field.select('需求类型'),
  batchquantity: field.select('批次数量'),
  demandcycle: field.text('需求周期'),
  descycle: field.text('设计周期（天）'),
  finalcycle: field.text('最终周期（天）'),
  designer: field.person('设计师'),
  receivedate: field.date('接单日期'),
  plandate: field.date('计划完成日期'),
  reminddate: field.date('提醒日期'),
  programstates: field.select('设计状态', beside(states.finished)),
  finishattach: field.files('完稿附件'),
  ...tables,
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof request>
