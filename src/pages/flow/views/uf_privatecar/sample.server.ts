import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const [signed, unsigned] = ['SCGY-0412', 'SCGY-0413']
const owner = personId(14)
const company = { 'car-employer': '恒澜达涂料股份有限公司' }

export const sample: Sample = {
  main: {
    processno: signed,
    title: '私车公用申请',
    applier: owner,
    partyb1: owner,
    partyb2: owner,
    agreedatea: inDays(0),
    agreedatb: inDays(0),
    buycardate: inDays(-900),
    cartype: '紧凑型轿车',
    exhaust: '1.5L',
    oilwear: '6.8升/百公里',
    enginenum: 'E15-208416',
    driverlicense: '310101199001010012',
    driveid: '310008421657',
    reason: '日常走访经销商和工地',
    remark: '车辆保险在有效期内。',
  },
  layouts: { any: { main: { processno: unsigned } } },
  refused: { 'signing-check': { main: { processno: unsigned } } },
  choices: { companyid1: company, companyid2: company, isagree: { 'car-agreed': '同意', 'car-declined': '不同意' } },
  others: {
    electrsigninfo: [
      { htcano: signed, signid: 'private-car-signed', isfinish: 1, isdelete: 0 },
      { htcano: unsigned, signid: 'private-car-unsigned', isfinish: 0, isdelete: 0 },
    ],
  },
}
