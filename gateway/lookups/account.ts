/** The account of a payee `p` at his bank `b`, under the names that payment lines have. */
export const account = ['p.bankaccount', 'b.banknumber', 'p.bankname', 'p.bankcode', 'p.bank', 'p.abcpccode', 'p.abcpcname'] as const
