/*
 * Sample data for the best practice criteria, with the score options derived from the form's own
 * `criteria`.
 */
import { criteria } from './improvement'

export const practicename = '调漆缸清洗溶剂回收再利用'

/** What a sample says of each criterion. */
export const explanations = {
  safetynote: '密闭回收，员工不再直接接触溶剂',
  betterworldnote: '每年少产生危险废物约18吨',
  qualitynote: '换色后首批色差合格率由96%升至99%',
  costnote: '每年节约溶剂采购及处置费用约21万元',
  engagementnote: '制漆车间三个班组共同完成',
  timeneedednote: '改造及调试共三周',
  implecostnote: '一次投入2.6万元',
  scopenote: '适用于各溶剂型产品车间',
}

/**
 * Only keys that end in `score` get options: `safetyscore` does, `safetynote` and
 * `safetyscorenote` don't.
 */
export const scoreChoices = Object.fromEntries(
  Object.keys(criteria)
    .filter(key => key.endsWith('score'))
    .map(key => [key, { five: '5分', three: '3分', one: '1分' }]),
)
