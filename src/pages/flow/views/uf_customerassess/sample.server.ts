import type { Sample, Values } from '@gateway/sample'
import { each } from '@/flow'
import { briefVisits, contactKindNames, dealer, fullOpinion, gradeNames, visits } from '../shared/dealerAssessments.server'
import { provincialScores, supervisorScores } from './fields'

const customer = dealer('dealer-jiaxing', '嘉兴宏泰建材有限公司', '沈国强', '13805731286')
const visited = (...levels: string[]): Values => ({
  tables: Object.fromEntries(levels.map(level => [`uf_customerassess_${level}`, visits])),
})
const adhesive = visited('fbzg', 'sqjl', 'syb')
const waterproof = visited('fbjl2', 'sqjl2', 'syb2')

export const sample: Sample = {
  main: {
    custname: customer.requestid,
    reason: '客户申请成为当地经销商，请各级拜访评估',
    ...each(['fbzgpgyj', 'sqjlpgyj', 'zspgyj', 'sybpgyj', 'zxqdbpgyj'], fullOpinion),
    ...each([...supervisorScores, ...provincialScores], 17),
    ...each(['fbzgpfzf', 'sqjlpfzf'], 85),
  },
  tables: {
    uf_customerassess_sub: [{ custid: customer.requestid }],
    ...Object.fromEntries(Object.keys({ ...adhesive.tables, ...waterproof.tables }).map(table => [table, []])),
    ...visited('fbzg3', 'sqjl3', 'dqzj3').tables,
  },
  layouts: {
    '8a8acee279efe0890179effe354a0d09': adhesive,
    '8a8acee2804521fb018046760719585f': adhesive,
    '8a8acee279efe0890179f004e2151169': adhesive,
    '8a8acee279efe0890179efff2bc80e72': adhesive,
    '8a8acee27f53b720017f6c473e065a61': waterproof,
    '8a8acee27f53b720017f6c4731bc56a1': waterproof,
    '8a8acee27f53b720017f6c473a8b596b': waterproof,
  },
  refused: {
    '8a8acee279efe0890179effe354a0d09': { tables: { uf_customerassess_fbzg: briefVisits } },
    '8a8acee27f53b720017f6c472ce0547d': { tables: { uf_customerassess_dqzj3: [] } },
    '8a8acee27f53b720017f6c4738aa58ef': { main: { zxqdbpgyj: '同意合作。' } },
  },
  choices: {
    ...each(['custname', 'uf_customerassess_sub.custid'], { [customer.requestid]: customer.customername }),
    ...each(['sqpd', 'dqpd', 'gspd', 'bzpd', 'zxpd'], gradeNames),
    pcck: contactKindNames,
  },
  others: { uf_customerinfo: [customer] },
}
