import { value } from '@gateway/lookup'

/** The people as whom a supplier signs in, with commas. */
export const accountsOf = (supplier: string) => value`select group_concat(userid) from uf_supp_userid where requestid = ${supplier}`
