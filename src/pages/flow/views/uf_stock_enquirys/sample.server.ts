import type { Sample } from '@gateway/sample'

const line = { busprice: 13.2, shipprice: 13, qyprice: 12.9, hyprice: 12.75 }

export const sample: Sample = {
  main: { rawname: '成膜助剂', suppname: '润丰助剂有限公司', hsprice: 12.75, reason: '成膜助剂原价格到期，重新询价' },
  tables: { uf_stock_enquirys_sub: [line] },
  refused: { '8a8ad09441f05c060141f75fe6cf49f1': { tables: { uf_stock_enquirys_sub: [{ ...line, qyprice: 13.5 }] } } },
}
