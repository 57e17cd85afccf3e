import { inDays, type Sample } from '@gateway/sample'

const goesToSap = '8a8ad0944955204c0149556e73e702d3'

export const sample: Sample = {
  main: {
    suppname: '安捷劳保用品有限公司',
    bomname: '丁腈防护手套',
    price: 8,
    issap: goesToSap,
    begindate: inDays(1),
    enddate: inDays(365),
    reason: '劳保用品年度协议价',
  },
  refused: { 'sap-flag': { main: { sapattach: '' } } },
  choices: { issap: { [goesToSap]: '是', 'not-to-sap': '否' } },
}
