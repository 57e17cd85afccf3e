import { rows } from '@gateway/lookup'
import { account } from '../shared/payments.server'

/** A payee with his bank, under the names of the payment line's columns; a bank without a number leaves that empty. */
export const payee = (record: string) => rows('p.receiptobjno', 'p.receiptobjname', ...account)`
  from v_payeeinfo p left join uf_banknum b on b.requestid = p.banknumber where p.requestid = ${record}`
