import type { Sample } from '@gateway/sample'

const [signed, unsigned] = ['SCGY-0412', 'SCGY-0413']

export const sample: Sample = {
  main: {
    processno: signed,
    title: '私车公用申请',
    cartype: '紧凑型轿车',
    exhaust: '1.5L',
    oilwear: '6.8升/百公里',
    enginenum: 'E15-208416',
    driverlicense: '310101199001010012',
    driveid: '310008421657',
    reason: '日常走访经销商和工地',
    remark: '车辆保险在有效期内。',
  },
  layouts: { 'signing-notice': { main: { processno: unsigned } } },
  refused: { 'signing-check': { main: { processno: unsigned } } },
  others: {
    electrsigninfo: [
      { htcano: signed, signid: 'private-car-signed', isfinish: 1, isdelete: 0 },
      { htcano: unsigned, signid: 'private-car-unsigned', isfinish: 0, isdelete: 0 },
    ],
  },
}
