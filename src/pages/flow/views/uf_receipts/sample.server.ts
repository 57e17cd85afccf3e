import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'
import { chengdu, ningbo } from '../shared/customerAccounts.server'
import { billOfExchange } from '../shared/receiptLines'

const { yes, no } = yesNoLists.staff
const collection = (serial_id: string, amt: number, opp_acc_name: string) => ({
  serial_id,
  amt,
  acc_name: '恒澜达涂料有限公司',
  bank_name: '城东支行',
  opp_acc_name,
})
const collections = [
  collection('803124', 42000, ningbo.name),
  collection('803131', 16800.5, ningbo.name),
  collection('8031', 9000, chengdu.name),
]

export const sample: Sample = {
  main: {
    paytype: 'transfer',
    serialids: '803124',
    btskje: 42000,
    btsfkxx: `收款单位：恒澜达涂料有限公司,收款银行：城东支行,付款单位：${ningbo.name},`,
    sfqtxm: no,
    glzsht: '',
    qtklclk: '',
    relathp: '',
    reason: '登记本周到账的工程涂料货款',
  },
  tables: { uf_receipts_hp: [] },
  layouts: {
    'project-review': {
      main: { paytype: billOfExchange, relathp: 'bill', sfqtxm: yes, glzsht: '滨江花园二期外墙供货合同', qtklclk: '第二期进度款' },
      tables: { uf_receipts_hp: [{ hpno: 'HP202600342', amount: 42000, expiredate: inDays(90) }] },
    },
  },
  choices: {
    paytype: { transfer: '银行转账', [billOfExchange]: '汇票' },
    serialids: Object.fromEntries(collections.map(({ serial_id, opp_acc_name }) => [serial_id, `${serial_id} ${opp_acc_name}`])),
    relathp: { bill: 'HP202600342' },
  },
  others: { bfs_collect: collections },
}
