import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const demo = personId(2)
const unscored = { veltoscore2: '', veltoscore7: '', realscore2: '', realscore07: '' }
const university = '8a8acee27890ebd0017891c6c2dd60f1'
const byUniversity = { veltoscore1: 36, veltoscore2: 27, veltoscore3: 12, veltoscore4: 13 }

export const sample: Sample = {
  main: {
    trainname: '外墙涂料施工工艺培训',
    reason: '本月培训已按计划完成，请评分',
    veltoscore1: 18,
    veltoscore2: 9,
    veltoscore3: '',
    veltoscore4: 9,
    veltoscore5: 8,
    veltoscore6: 17,
    veltoscore7: 18,
    veltoscore8: 9,
    veltoscore10: 10,
    totalscore3: 98,
    realscore01: 18,
    realscore2: 9,
    realscore4: 9,
    realscore05: 8,
    realscore06: 17,
    realscore07: 18,
    realscore08: 9,
    realscore10: 10,
  },
  layouts: {
    [university]: { main: byUniversity },
    '8a8acee27f53b720017ffd9a90354d8c': { main: { judge2: demo, judge7: demo, ...unscored, totalscore3: 71 } },
  },
  refused: { [university]: { main: { ...byUniversity, veltoscore3: 16 } } },
}
