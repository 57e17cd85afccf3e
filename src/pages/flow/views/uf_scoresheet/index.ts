import { defineForm, field, type PageOf } from '@/flow'

const sheet = defineForm('uf_scoresheet', {
  timelinessscore3: field.number('及时性得分'),
  initiativescore3: field.number('主动性得分'),
  otherscore3: field.number('其他得分', { signed: true }),
  achievementrate3: field.number('达成率'),
  completionrate3: field.number('完成率'),
  culactachrate3: field.number('文化活动达成率'),
  totalscore2: field.number('总分'),
}).outline()
type Page = PageOf<typeof sheet>

const scores = ['timelinessscore3', 'initiativescore3', 'otherscore3', 'achievementrate3', 'completionrate3', 'culactachrate3'] as const

/** Four fixed raters each fill their own scores; to everybody else all stay closed. */
const openOwnScores =
  (completionRater: string) =>
  ({ userInfo, edit, require }: Page) => {
    const raters: Record<string, (typeof scores)[number][]> = {
      '8a8ad0256c16e629016c4d45d5e37453': ['timelinessscore3', 'initiativescore3', 'otherscore3'],
      '8a8adb1d394d08f801394dce04212960': ['achievementrate3'],
      [completionRater]: ['completionrate3'],
      '8a8ad0c371a103220171a477b54b0587': ['culactachrate3'],
    }
    const own = raters[userInfo.id] ?? []
    edit(own)
    require(own)
  }

/** Adds the whole parts; 0, or what is no number, leaves no total. */
function countTotalScore({ formData }: Page) {
  const total = scores.reduce((sum, key) => sum + parseInt(formData[key] || '0', 10), 0)
  formData.totalscore2 = String(total || '')
}

/** Scores somebody's work by six measures. */
export default sheet.provisional().workflow('score-sheet', '工作考核评分表', {
  'score-sheet-with-total': {
    task: '评分，并计算总分',
    doAfterGetData: openOwnScores('d320300c7f764c7ea9024b6607dc7f42'),
    watch: countTotalScore,
  },
  'score-sheet': { task: '评分，不显示总分', hide: ['totalscore2'], doAfterGetData: openOwnScores('c3f1d0db0d144fceba3062d37fa05f1d') },
})
