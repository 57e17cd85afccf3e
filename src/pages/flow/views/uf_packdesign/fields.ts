import { beside, defineForm, field } from '@/flow'
import { notFeasible, point } from '../shared/packagingReview'

/** The kinds of request that a design stems from: one is named by its number, the other chosen. */
export const origins = { numbered: '8a8ad0944c305396014c444504be2bc1', chosen: '8a8ad0944c305396014c444504be2bc2' }

/** What each department judges. */
export const points = {
  trade: point('econtrol', 'zywqt', '国贸部'),
  securities: point('zqbsh', 'qtzqb', '证券部'),
  legal: point('legalrisk', 'flfxqt', '法律风险'),
  research: point('yfbyj', 'qtyfb', '研发部'),
  technical: {
    ...point('Techparameter', 'jscsqt', '技术参数'),
    ...point('condescrip', 'sgsmqt', '施工描述'),
    ...point('jsproductname', 'jsmcqt', '技术-产品名称'),
    ...point('selpoint', 'jsmdqt', '技术-卖点'),
    ...point('productdate', 'scrqqt', '生产日期'),
    ...point('safetyinstructi', 'aqxz', '安全须知'),
  },
  quality: {
    ...point('zlproductname', 'zlmcqt', '质量-产品名称'),
    ...point('productstanda', 'cpbzqt', '产品标准'),
    ...point('zlsellpoint', 'zlmdqt', '质量-卖点'),
    ...point('certificamark', 'rzbzqt', '认证标志'),
    ...point('securityidentity', 'aqbzqt', '安全标识'),
    ...point('packespeciall', 'bzggqt', '包装规格'),
    ...point('packmaterial', 'bzczqtt', '包装材质'),
    ...point('barcode', 'txmqt', '条形码'),
    ...point('shelflife', 'bzqy', '保质期'),
    ...point('storey', 'cgqt', '层高'),
    ...point('netcontent', 'jhlqt', '净含量'),
    ...point('factoryname', 'cmzqt', '厂名厂址'),
  },
}

export const fields = {
  lclx: field.select('流程类型'),
  flonum: field.text('流程单号'),
  flonumbro: field.record('关联流程'),
  hqbmxz: field.checks('会签部门'),
  ...points.trade,
  ...points.securities,
  ...points.legal,
  ...points.research,
  ...points.technical,
  ...points.quality,
  cpqhb: field.select('产品企划部意见', beside(notFeasible)),
  zxzj: field.select('中心总监意见', beside(notFeasible)),
}

export const review = defineForm('uf_packdesign', fields).outline({
  productname: field.text('产品名称'),
  designfile: field.files('设计稿'),
})
