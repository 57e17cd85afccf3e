import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { signettitle: '借阅上年度采购付款凭证', sigdocument: '<p>税务核查需要上年度第三季度的采购付款凭证。</p>', reurnnote: '' },
  layouts: { '8a8ad094515b9b750151a84afdb34e22': { main: { jieyueleixing: 'voucher-copy' } } },
  choices: {
    jieyueleixing: { '8a8ad094515b9b750151a840124a4d9d': '借出原件', 'voucher-copy': '复印或扫描' },
  },
}
