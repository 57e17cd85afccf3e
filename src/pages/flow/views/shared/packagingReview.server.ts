/*
 * Sample options and texts for the package reviews. Options are keyed by the same ids that the
 * forms' rules compare, so that choosing one in a sample sets off the real rule. The choices for
 * quality points are derived from `qualityVerdicts`, the other verdict fields get theirs through
 * `verdictChoices`.
 */
import { each } from '@/flow'
import { qualityVerdicts } from './packagingCopy'
import { departments, labelNotFeasible, needsRemark, notFeasible } from './packagingReview'

export const departmentNames = {
  [departments.trade]: '国贸部',
  [departments.securities]: '证券部',
  [departments.legal]: '法务部',
  [departments.research]: '研发部',
  [departments.technical]: '技术部',
  [departments.secondTechnical]: '应用技术部',
  [departments.quality]: '质量部',
}

/**
 * `feasible` is a plain word because the shared review rules export no id for that verdict; the
 * other two keys must be the real ids.
 */
const verdictNames = { feasible: '可行', [needsRemark]: '修改后可行', [notFeasible]: '不可行' }
export const labelVerdictNames = { labelFeasible: '可行', [labelNotFeasible]: '不可行' }

/** What each of these verdict fields offers. */
export const verdictChoices = (keys: string[]) => each(keys, verdictNames)
/**
 * The refused id tells which list a field has: `prnam` is refused at `notFeasible` and gets three
 * choices, `prostand` at `labelNotFeasible` and gets two.
 */
export const qualityChoices = Object.fromEntries(
  Object.entries(qualityVerdicts).map(([key, refused]) => [key, refused === notFeasible ? verdictNames : labelVerdictNames]),
)

/** The remarks beside verdicts. */
export const remarkWords = { 说明$: ['已核对，无异议', '与备案资料一致', '符合现行标准'] }

/**
 * Apart from `productname`, the keys are those of `copyTexts`.
 */
export const wallPaintCopy = {
  productname: '净味全效内墙乳胶漆',
  cproductito: '采用净味乳液制成的水性内墙面漆，漆膜细腻，涂刷后气味低。',
  eproductito: 'A low-odour, water-based interior topcoat with a smooth finish.',
  cproductcha: '净味、防霉、耐擦洗、遮盖力强',
  eproductcha: 'Low odour, mould resistant, washable, high hiding power',
  cmaincpt: '苯丙乳液、钛白粉、填料、助剂、水',
  emaincpt: 'Styrene-acrylic emulsion, titanium dioxide, fillers, additives, water',
  cproductuse: '住宅、学校、办公楼的室内墙面及天花板',
  eproductuse: 'Interior walls and ceilings of homes, schools and offices',
  construcond: '温度5℃以上，相对湿度85%以下',
  eonstrucond: 'Above 5°C, relative humidity below 85%',
  construse: '刷涂、辊涂或无气喷涂，一底两面',
  eonstruse: 'Brush, roller or airless spray; one primer and two topcoats',
  cdilutratio: '加清水不超过20%（体积比）',
  edilutratio: 'Up to 20% clean water by volume',
  conamount: '12～14平方米/升/遍',
  eonamount: '12–14 m² per litre and coat',
  crecoatime: '至少2小时（25℃）',
  erecoatime: 'At least 2 hours at 25°C',
  chavetime: '表干30分钟（25℃）',
  ehavetime: 'Touch dry in 30 minutes at 25°C',
  ctoolclean: '用后立即以清水冲洗',
  etoolclean: 'Rinse with water right after use',
  csafetips: '施工时保持通风，置于儿童接触不到处。',
  esafetips: 'Ventilate while painting. Keep out of reach of children.',
  cmiscella: '5～35℃阴凉干燥处密封贮存',
}
