import { rows, value } from '@gateway/lookup'

export const contractsNumbered = (number: string) => value`select count(*) from uf_contract_distributor where contractid = ${number}`

/** The list of states is known by one of its options: that of a contract in force. */
export const contractStates = () => rows('id', 'objname')`
  from selectitem where isdelete = 0 and typeid in (select typeid from selectitem where id = '8a8ad0a03c8ba46d013c8fc1a8740c57')
  group by id order by dsporder`
