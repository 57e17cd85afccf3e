/*
 * Declares the copy of a package as long text fields, and the points on which technical and
 * quality reviewers judge it. Each `point` spreads two fields into its map, a verdict and a
 * remark. The verdict maps beside them give, for each verdict field, the option that blocks
 * submission, so fields and verdicts have to change together.
 */
import { field } from '@/flow'
import { labelNotFeasible, point, refusing } from './packagingReview'

/* The texts on a package and the points on which they are judged, in the copy review and in a change of technical data. */

export const copyTexts = {
  cproductito: field.longText('产品简介'),
  eproductito: field.longText('产品简介（英文）'),
  cproductcha: field.longText('产品特点'),
  eproductcha: field.longText('产品特点（英文）'),
  cmaincpt: field.longText('主要成分'),
  emaincpt: field.longText('主要成分（英文）'),
  cproductuse: field.longText('产品用途'),
  eproductuse: field.longText('产品用途（英文）'),
  construcond: field.longText('施工条件'),
  eonstrucond: field.longText('施工条件（英文）'),
  construse: field.longText('施工方法'),
  eonstruse: field.longText('施工方法（英文）'),
  cdilutratio: field.longText('稀释比例'),
  edilutratio: field.longText('稀释比例（英文）'),
  conamount: field.longText('理论耗漆量'),
  eonamount: field.longText('理论耗漆量（英文）'),
  crecoatime: field.longText('重涂时间'),
  erecoatime: field.longText('重涂时间（英文）'),
  chavetime: field.longText('干燥时间'),
  ehavetime: field.longText('干燥时间（英文）'),
  ctoolclean: field.longText('工具清洗'),
  etoolclean: field.longText('工具清洗（英文）'),
  csafetips: field.longText('安全提示'),
  esafetips: field.longText('安全提示（英文）'),
  cmiscella: field.longText('其他文案'),
}

export const technicalPoints = {
  ...point('techpara', 'jsqt', '技术参数'),
  ...point('techdes', 'sgqt', '施工描述'),
  ...point('prtname', 'cpmcqt', '技术-产品名称'),
  ...point('sellpoint', 'mdjs', '技术-卖点'),
  ...point('prodate', 'rqqt', '生产日期'),
  ...point('safeinstruct', 'aqqt', '安全须知'),
}
/**
 * Takes the verdict keys of `technicalPoints`, not the remark keys such as `jsqt`. A point that is
 * added above but not here could be submitted with any verdict.
 */
export const technicalVerdicts = refusing(['techpara', 'techdes', 'prtname', 'sellpoint', 'prodate', 'safeinstruct'])

/**
 * The points with `labelNotFeasible` take their options from another list than the rest, in which
 * the refusing verdict has its own id.
 */
export const qualityPoints = {
  ...point('prnam', 'zlcpqt', '质量-产品名称'),
  ...point('prostand', 'bzqt', '产品标准', labelNotFeasible),
  ...point('zlsellpoint', 'zlmdqt', '质量-卖点'),
  ...point('certimark', 'rzqt', '认证标志'),
  ...point('safepoint', 'aqbzqt', '安全标识', labelNotFeasible),
  ...point('packspec', 'bzggqt', '包装规格'),
  ...point('packmaterial', 'bzczqt', '包装材质', labelNotFeasible),
  ...point('zlbarcod', 'txmqt', '条形码', labelNotFeasible),
  ...point('shelflife', 'bzqqt', '保质期'),
  ...point('storey', 'cgqt', '层高', labelNotFeasible),
  ...point('netcontent', 'jhlqt', '净含量', labelNotFeasible),
  ...point('facname', 'cmzqt', '厂名厂址'),
}
/**
 * The split repeats that of `qualityPoints`. A key in the wrong group, say `prostand` in the
 * first, would be compared with an id from the other list, and its refusal would go unnoticed.
 */
export const qualityVerdicts = {
  ...refusing(['prnam', 'zlsellpoint', 'certimark', 'packspec', 'shelflife', 'facname']),
  ...refusing(['prostand', 'safepoint', 'packmaterial', 'zlbarcod', 'storey', 'netcontent'], labelNotFeasible),
}
