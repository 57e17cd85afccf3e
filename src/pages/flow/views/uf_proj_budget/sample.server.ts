import type { Sample } from '@gateway/sample'
import { each } from '@/flow'
import { costKeys } from './costs'

export const sample: Sample = {
  main: {
    ...each(costKeys, ''),
    amount: 825000,
    sgsjehs: 1090000,
    sgfjebhs: 760000,
    ml: 240000,
    mll: 24,
    xcglfje: 24000,
    xcglfbz: '项目经理驻场四个月',
    qysdsje: 25000,
    csfje: 16000,
    gcsgfyjsshj: 65000,
    jl: 175000,
    jlv: 17.5,
    reason: '甲方要求包工包料，测算自营施工的收益',
  },
  choices: {
    hzfs: { ownWork: '自营施工', '8a8acee279c619140179c68a269823f6': '仅供材料' },
  },
}
