import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    entertocompany: inDays(-22),
    edutime1: inDays(-20),
    timespan1: 2,
    edutime2: inDays(-18),
    edutinme3: inDays(-4),
    assessdate: inDays(-1),
    reason: '制漆车间新员工上岗前教育',
  },
  refused: {
    '8a8acee27c535b94017c5397b87111c7': { main: { assessdate: inDays(-19) } },
    '8a8ad094476b70c50147752fcdb91643': { main: { edutime2: inDays(-21) } },
    '8a8ad094476b70c50147753227a7169c': { main: { edutinme3: inDays(-7) } },
  },
}
