import type { Sample } from '@gateway/sample'
import { each } from '@/flow'
import { costKeys } from './costs'

export const sample: Sample = {
  main: {
    customer: '宁波安居装饰工程有限公司',
    contractamt: 1090000,
    clf: 420000,
    clfklbl: 10,
    dzbl: 20,
    dzje: 218000,
    reason: '甲方要求包工包料，拟与当地施工单位合作',
  },
  layouts: {
    '8a8acee272b57a330172bb2a044e0712': { main: { cbfs: '8a8ad0de67253bec0167295115f7233a' } },
    'cost-estimate': {
      main: {
        ...each(costKeys, ''),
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
      },
    },
  },
  choices: {
    cbfs: { '8a8ad0de67253bec0167295115f8233b': '包工包料', '8a8ad0de67253bec0167295115f7233a': '清包工' },
    hzfs: { ownWork: '自营施工', '8a8acee279c619140179c68a269823f6': '仅供材料' },
    sfdz: { advanced: '是', unadvanced: '否' },
  },
}
