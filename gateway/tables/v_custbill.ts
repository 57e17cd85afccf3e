import type { Table } from '../table'

/** Bills of exchange that customers paid with, and the companies that own them. */
export const table: Table = {
  rows: [
    { requestid: 'bill-shanghai', amount: 50_000, company: 'company-shanghai', cod: 'HP202600118' },
    { requestid: 'bill-chengdu', amount: 200_000, company: 'company-chengdu', cod: 'HP202600125' },
  ],
}
