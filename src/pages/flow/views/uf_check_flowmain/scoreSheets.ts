import type { Page } from './fields'

const scores = ['timelinessscore3', 'initiativescore3', 'otherscore3', 'achievementrate3', 'completionrate3', 'culactachrate3'] as const

/** Four fixed raters each fill their own scores; to everybody else all stay closed. */
export const openOwnScores =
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
export function countTotalScore({ formData }: Page) {
  const total = scores.reduce((sum, key) => sum + parseInt(formData[key] || '0', 10), 0)
  formData.totalscore2 = String(total || '')
}
