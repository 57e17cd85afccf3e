import type { Sample } from '@gateway/sample'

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
  },
  choices: {
    cbfs: { '8a8ad0de67253bec0167295115f8233b': '包工包料', '8a8ad0de67253bec0167295115f7233a': '清包工' },
    sfdz: { advanced: '是', unadvanced: '否' },
  },
}
