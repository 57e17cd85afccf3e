import { inDays, type Sample } from '@gateway/sample'

/** In force today for the supplier of the sample invoices. */
export const sample: Sample = {
  main: { suppno: '100268', rate: 0.5, begindate: inDays(-60), enddate: inDays(120), updatetime: inDays(-2) },
}
