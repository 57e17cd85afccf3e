import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    datetime: inDays(-1),
    situation: '夜间巡查溶剂仓库和制漆车间两次，生产正常，无安全事故。',
    resolvedthing: '灌装线的静电接地夹松脱，已当场紧固。',
    tobesolved: '成品仓库的安全标识磨损，需要更换。',
    otherthing: '',
    notething: '',
  },
}
