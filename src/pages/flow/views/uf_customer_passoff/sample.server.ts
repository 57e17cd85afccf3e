import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    customername: 'dealer-huzhou',
    reason: '客户转行，连续一年没有进货',
    sq: '该客户连续十二个月没有进货，门店已改营其他品类，多次沟通后仍无继续合作的意愿，往来账款已经结清，同意销户并在当地另行招商。',
  },
  layouts: { '8a8acee276dc68b70176ec83d73840a7': { main: { customername: 'dealer-shaoxing' } } },
  refused: { '8a8acee27a9f784c017aa30b31f6596b': { main: { sq: '同意销户。' } } },
  tables: { uf_retercustomer_sub: [{ customername: 'dealer-zhuji', remark: '下级分销商，继续合作' }] },
  choices: {
    customername: { 'dealer-huzhou': '湖州鑫源建材经营部', 'dealer-shaoxing': '绍兴永兴油漆商行' },
    'uf_retercustomer_sub.customername': { 'dealer-zhuji': '诸暨家美涂料店' },
  },
  others: {
    uf_customerinfo: [{ requestid: 'dealer-shaoxing', customername: '绍兴永兴油漆商行', reqdept: '402883253280f3db0132811655c3000a' }],
  },
}
