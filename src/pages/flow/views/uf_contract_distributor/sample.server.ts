import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    contractsum: 3_300_000,
    startdate: inDays(5),
    enddate: inDays(370),
    paymentdays: 30,
    lskhcs: '合作三年，无逾期记录',
    reason: '年度经销合同，目标量与续签规划一致。',
  },
  refused: { 'contract-state': { main: { contractid: 'JX-0416' } } },
  choices: {
    state: { signing: '待生效', '8a8ad0a03c8ba46d013c8fc1a8740c57': '生效', 'contract-ended': '终止' },
    htyq: { 'contract-new': '新签合同', '8a8ad0205d9d515d015da0e5be912d29': '合同延期' },
    contracttype: { yearly: '年度经销合同' },
    dept: { '402883253280f3db0132811655c3000a': '工程漆事业部' },
  },
  others: { uf_contract_distributor: [{ requestid: 'contract-earlier', contractid: 'JX-0416' }] },
}
