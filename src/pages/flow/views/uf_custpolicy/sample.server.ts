import type { Sample } from '@gateway/sample'

const levels = [
  { id: 'policy-city', objname: '地级市', ratio: 3 },
  { id: 'policy-capital', objname: '省会城市', ratio: 4.5 },
]

export const sample: Sample = {
  main: { qrhtl19: 1_200_000, qrhtl20: 800_000, zcbl: 3, zdzced: 60_000, reason: '新签经销商，申请前两年的市场启动支持。' },
  choices: {
    custtype: { 'policy-new': '新客户' },
    bblx: { current: '现行政策' },
    // No ratio is configured for a county.
    qrcsjb: { city: '地级市', capital: '省会城市', county: '县级市' },
    zclx: { proportional: '按比例支持', '8a8acee27f0be041017f1a072db73610': '专项支持' },
  },
  others: {
    selectitem: levels.map(({ id, objname }) => ({ id, objname, typeid: '8a8ad0f867d9b20c0167e9a8b21f37a0' })),
    uf_blpz: levels.map(({ id, ratio }) => ({ bblx: 'current', csjb: id, khlx: 'policy-new', zcbl: ratio })),
  },
}
