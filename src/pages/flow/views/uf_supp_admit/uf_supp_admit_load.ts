import { type Choice, field, type Field, type Flags, type Holds, keysOf } from '@/flow'

/** The departments that may be asked to evaluate a supplier: the id, the key of the evaluation, and the name. */
const evaluators = [
  ['8a8acee2728e105c01728eb1dbb60deb', 'xnjszxpg', '西南技术中心'],
  ['8a8acee2728e105c01728ec237c910af', 'hdjszxpg', '华东技术中心'],
  ['8a8acee2728e105c01728eb1dbb50de7', 'vltyjypg', '研究院'],
  ['8a8acee2728e105c01728eb1dbb50de8', 'rjqjsbpg', '乳胶漆技术部'],
  ['8a8acee2728e105c01728eb1dbb60de9', 'fstljsbpg', '防水涂料技术部'],
  ['8a8acee2728e105c01728eb1dbb60dea', 'jfcjsbpg', '基辅材技术部'],
  ['8a8acee2728e105c01728eb1dbb60df2', 'shfspg', '上海防水'],
  ['8a8acee2728e105c01728eb1dbb60dec', 'hnjszxpg', '华南技术中心'],
  ['8a8acee2728e105c01728eb1dbb60ded', 'hbjszxpg', '华北技术中心'],
  ['8a8acee2728e105c01728eb1dbb60dee', 'jjxclpg', '家居新材料'],
  ['8a8acee2728e105c01728eb1dbb60def', 'jzjnpg', '建筑节能'],
  ['8a8acee2728e105c01728eb1dbb60df0', 'mzsybpg', '木作事业部'],
  ['8a8acee2728e105c01728eb1dbb60df1', 'gytlsybpg', '工业涂料事业部'],
  ['8a8ad0f862609e080162615840cd5d0f', 'gytljsbpg', '工业涂料技术部'],
  ['8a8acee2734dd48301734ff352891386', 'sjbzpg', '设计包装'],
  ['8a8acee273762683017376fe219a1b02', 'dyjsbpg', '电泳技术部'],
] as const
type Evaluation = (typeof evaluators)[number][1]
type Opinion = `${Evaluation}yj`

/** Each department's evaluation, followed by its opinion. */
export const evaluations = Object.fromEntries(
  evaluators.flatMap(([, key, name]) => [
    [key, field.select(`${name}评估`)],
    [`${key}yj`, field.longText(`${name}评估意见`)],
  ]),
) as Record<Evaluation, Choice> & Record<Opinion, Field>

/** What stays out of sight until `setItemCfgCommonFn` shows it. */
export const shownOnDemand = [...keysOf(evaluations), 'cgbqtsm'] as const

const otherAssessment = '8a8acee273040c270173084c423b5935'

/** Shows the evaluations that the named departments have given, and the explanation of an assessment that needs one. */
export function setItemCfgCommonFn({
  formData,
  show,
}: Holds<Evaluation | 'cgbassess' | 'pgdeptname'> & Flags<(typeof shownOnDemand)[number]>) {
  if (formData.cgbassess === otherAssessment) show('cgbqtsm')
  const named = formData.pgdeptname.split(',')
  for (const [department, key] of evaluators) if (named.includes(department) && formData[key]) show([key, `${key}yj`])
}
