import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    party: '杭州滨江置业有限公司',
    amount: 520000,
    projname: '滨江花园外墙涂装',
    projaddress: '杭州市滨江区江南大道',
    projcontent: '六栋住宅的外墙真石漆施工。',
    projunit: '杭州滨江置业有限公司',
    projarea: '8000平方米',
    projrepair: '五年',
    projbegin: inDays(14),
    projend: inDays(104),
    projtotal: 520000,
    metetotal: 280000,
    profittotal: 90000,
    reason: '中标后签订施工合同',
  },
  tables: {
    uf_contract_project: [{ item: '外墙真石漆', amount: 520000 }],
    uf_contract_cost: [{ item: '人工及吊篮', amount: 150000 }],
    uf_contract_material: [{ material: '真石漆及配套底漆', amount: 280000 }],
  },
  refused: { 'by-contract-type': { main: { projname: '' } } },
  choices: {
    contracttype: {
      '8a8ad0a03c95ce9f013cec1705730e04': '工程合同',
      '8a8ad0a039b8615c0139bd4c25a407f7': '产品销售合同',
      '8a8ad0a039b8615c0139bd4c25a407f8': '检验合同',
      '8a8ad0a03d391c2b013d3a61dc2434a6': '总部合同',
    },
  },
}
