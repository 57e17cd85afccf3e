import { value } from '@gateway/lookup'

export const contractsNumbered = (number: string) =>
  value`select count(*) from uf_contract_distributor where contractid = ${number} and contractid <> ''`
