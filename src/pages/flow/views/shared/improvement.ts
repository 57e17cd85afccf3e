import { field, keysOf } from '@/flow'

/** The company keeps the wording of its scoring standards with the computer's form. */
const standard = (criterion: string) => field.redNote(`${criterion}评分标准`, '分5分、3分、1分三档，细则见电脑端')

/** The eight criteria of a best practice, each with its explanation, its score and the standard for it. */
export const criteria = {
  safetynote: field.longText('安全说明'),
  safetyscore: field.select('安全得分'),
  safetyscorenote: standard('安全'),
  betterworldnote: field.longText('环境与社会责任说明'),
  betterworldscore: field.select('环境与社会责任得分'),
  betterworldscorenote: standard('环境与社会责任'),
  qualitynote: field.longText('质量说明'),
  qualityscore: field.select('质量得分'),
  qualityscorenote: standard('质量'),
  costnote: field.longText('成本节约说明'),
  costscore: field.select('成本节约得分'),
  costscorenote: standard('成本节约'),
  engagementnote: field.longText('员工参与说明'),
  engagementscore: field.select('员工参与得分'),
  engagementscorenote: standard('员工参与'),
  timeneedednote: field.longText('实施所需时间说明'),
  timeneededscore: field.select('实施所需时间得分'),
  timeneededscorenote: standard('实施所需时间'),
  implecostnote: field.longText('实施成本说明'),
  implecostscore: field.select('实施成本得分'),
  implecostscorenote: standard('实施成本'),
  scopenote: field.longText('适用范围说明'),
  scopescore: field.select('适用范围得分'),
  scopescorenote: standard('适用范围'),
}

export const scoreNotes = keysOf(criteria).filter(key => key.endsWith('scorenote'))

/** Who brings an improvement topic forward, and where he works. */
export const topicApplicant = {
  applyman: field.person('申请人'),
  factory: field.select('所属工厂', '8a8acee271121fea0171197cc3a95b76'),
  firstdept: field.department('一级部门'),
  dept: field.department('二级部门'),
}
