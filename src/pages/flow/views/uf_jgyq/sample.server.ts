import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { yqcs: '1', delaytime: inDays(30), reason: '连续降雨，外墙面漆未能按期完工。' },
  choices: { updatetype: { delayed: '延期验收', exempt: '免验收' } },
}
