/*
 * Sample values for a payment request, with `actualamount` left empty at one layout.
 */
import type { Sample } from '../sample'

export const sample: Sample = {
  main: { reason: '女职工体检费用', payee: '上海康宁体检中心', payamount: 12600 },
  layouts: { payment: { main: { actualamount: '' } } },
}
