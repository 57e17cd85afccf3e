import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { price: '23600', others: '', reasoncon: '<p>一批乳液和调色成品已过保质期，复检不合格，无法返工。</p>' },
  tables: { uf_chbfzb: [{ price: '15000' }, { price: '8600' }] },
  words: { 资产类型: ['原材料', '产成品'] },
}
