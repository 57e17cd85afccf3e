import { assumed, beside, defineForm, field, type PageOf, requireWhen } from '@/flow'
import { decorationVisit, decorationVisitsIn, highGrade, topGrade, visitsTold } from '../shared/dealerAssessments'
import { scoreColumns, scoreLabels, scoresOf } from './scores'

const assessment = defineForm('uf_yxkhpgb', {
  ...assumed({ custname: field.customer('意向客户') }),
  jxcpxl: field.select('经销产品系列'),
  bzpj: field.select('事业部评级', beside(topGrade)),
  uf_customerassess_fbzg3: field.table('装修漆分部主管拜访表', decorationVisit),
  uf_customerassess_sqjl3: field.table('装修漆省区经理拜访表', decorationVisit),
  uf_customerassess_dqzj3: field.table('装修漆大区总监拜访表', decorationVisit),
  uf_customerassess_syb3: field.table('装修漆事业部拜访表', decorationVisit),
  uf_levelassess: field.table('各级评分', scoreColumns),
}).outline()
type Page = PageOf<typeof assessment>

const labelScores = ({ formData, label }: Page) =>
  label(Object.fromEntries(scoreLabels(formData.jxcpxl).map(([column, text]) => [`uf_levelassess.${column}`, text])))

const tooShort = '行拜访考察内容及评估意见不能少于50字'

/** A high grade needs the division's visits told in full. */
const watchBzpj = requireWhen(
  'bzpj',
  [highGrade, topGrade, '8a8acee27e89cc1f017e89f72a750ab8'],
  ['uf_customerassess_syb3.bfrq', 'uf_customerassess_syb3.bfnr', 'uf_customerassess_syb3.ptry', 'uf_customerassess_syb3.zpfj'],
)

/** One sales level after the other visits and scores a prospective dealer of decoration paint. */
export default assessment.workflow('8a8acee27f53b720017f6dbf0cd27418', '装修漆意向客户评估', {
  '*': { doAfterGetData: labelScores },
  '8a8acee27f53b720017f6dad84cd6fb2': {
    edit: [...decorationVisitsIn('uf_customerassess_fbzg3'), ...scoresOf('fbzgpf')],
    submitBefore: visitsTold('uf_customerassess_fbzg3', '装修漆分部主管拜访表第', tooShort),
  },
  '8a8acee27f53b720017f6db029067017': {},
  '8a8acee27f53b720017f6db266be70e0': {
    edit: [...decorationVisitsIn('uf_customerassess_sqjl3'), ...scoresOf('sqjlpf')],
    submitBefore: visitsTold('uf_customerassess_sqjl3', '装修漆省区经理拜访表第', tooShort),
  },
  '8a8acee27f53b720017f6db383b67145': {
    edit: [...decorationVisitsIn('uf_customerassess_dqzj3'), ...scoresOf('dqjlpf')],
    submitBefore: visitsTold('uf_customerassess_dqzj3', '装修漆大区总监拜访表第', tooShort),
  },
  '8a8acee27f53b720017f6db3f0ad71aa': {},
  '8a8acee27f53b720017f6db51266720f': {
    edit: ['bzpj', ...decorationVisitsIn('uf_customerassess_syb3'), ...scoresOf('sybpf')],
    watchers: { bzpj: watchBzpj },
    submitBefore: visitsTold('uf_customerassess_syb3', '装修漆事业部拜访表第', tooShort),
  },
  '8a8acee27f53b720017f6db5895c7274': {},
  '8a8acee27f53b720017f6db67e9872d9': {},
  '8a8acee27fd4f54c017fd875bd184499': {},
  '8a8acee27fd4f54c017fd8765007459f': {},
})
