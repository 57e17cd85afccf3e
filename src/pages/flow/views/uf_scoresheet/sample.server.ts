import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    reason: '季度工作考核',
    timelinessscore3: 18,
    initiativescore3: 17,
    otherscore3: 5,
    achievementrate3: 19,
    completionrate3: 18,
    culactachrate3: 10,
    totalscore2: 87,
  },
}
