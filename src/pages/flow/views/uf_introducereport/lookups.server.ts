import { rows } from '@gateway/lookup'

/* An empty field finds nothing, not even the records in which that column is empty. */

export const contractInForce = (dealer: string, department: string) => rows('startdate as signdate', 'contractsum as contractquantity')`
  from uf_contract_distributor where state = '8a8ad0a03c8ba46d013c8fc1a8740c57' and enddate >= date('now', 'localtime')
  and distributorname = nullif(${dealer}, '') and signdept = nullif(${department}, '')`

export const customerContact = (id: string) =>
  rows('customername', 'connector as linkman', 'iphoneno as linkphone', 'address as custaddress')`
  from uf_customerinfo where requestid = nullif(${id}, '')`

export const project = (id: string) => rows('condeno', 'projectaddress as projaddress')`from v_project where requestid = nullif(${id}, '')`

/** What the project's orders come to that have reached SAP: always one row, empty without any. */
export const shipped = (id: string) => rows('round(sum(amountpayable), 2) as xmchl')`
  from uf_order where project = nullif(${id}, '') and saporderno <> ''`
