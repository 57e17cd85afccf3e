import type { Sample, Values } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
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
    applier: personId(33),
    custname: customer.requestid,
    reason: '客户申请成为当地经销商，请各级拜访评估',
    fbzgpgyj: fullOpinion,
    sqjlpgyj: '已到店复核，门店位置和仓储条件与分部所述一致，客户在嘉兴南湖区的装企资源较好，与现有经销商的区域没有重叠，同意发展。',
    zspgyj: '客户目前主营瓷砖和卫浴，没有代理其他涂料品牌，承诺首批进货二十万元，并在三个月内完成专卖店装修，符合今年的招商标准。',
    sybpgyj: '嘉兴是事业部今年重点开拓的空白市场，客户的资金和团队能够支撑首年目标，建议签约后由省区安排专人驻点帮扶三个月。',
    zxqdbpgyj: '各级的拜访记录完整，评分均在八十分以上，渠道布局没有冲突，同意按标准政策签约，首年不给予额外的授信和费用支持。',
    ...Object.fromEntries([18, 16, 17, 15, 19].map((points, n) => [supervisorScores[n], points])),
    ...Object.fromEntries([17, 16, 16, 15, 18].map((points, n) => [provincialScores[n], points])),
    fbzgpfzf: 85,
    sqjlpfzf: 82,
  },
  tables: {
    uf_customerassess_sub: [{ custid: customer.requestid, servicemanager: personId(33) }],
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
  words: { '^服务部门$': ['浙江省区'] },
  choices: {
    ...each(['custname', 'uf_customerassess_sub.custid'], { [customer.requestid]: customer.customername }),
    ...each(['sqpd', 'dqpd', 'gspd', 'bzpd', 'zxpd'], gradeNames),
    pcck: contactKindNames,
  },
  others: { uf_customerinfo: [customer] },
}
