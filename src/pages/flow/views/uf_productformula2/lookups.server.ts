import { rows, thisRequest } from '@gateway/lookup'

/* A computer may have stored a blank line, which is none. */

/** The options of the list of factories carry a factory's id as their description. */
export const factories = () => rows('b.factoryid', 's.objname')`
  from uf_factorybom b left join selectitem s on s.typeid = '8a8ad094567d00740156c57c53ee38f4' and s.objdesc = b.factoryid
  where b.requestid = ${thisRequest} and b.factoryid <> '' order by b.rowindex`

export const components = () =>
  rows(
    'b.id',
    'factory',
    'serialnum',
    'no',
    'protype',
    'comno',
    'comdescribe',
    'materialname',
    'chdm',
    'comamount',
    'unit',
    'comtext',
    '(select objname from selectitem where id = b.related) as related',
    'partsloss',
    'aternative',
    'aternativepriority',
    'aternativepolicy',
    'possibility',
  )`
  from uf_bom2 b where requestid = ${thisRequest} and (factory <> '' or comno <> '' or comdescribe <> '' or comamount <> 0) order by factory, serialnum, no`

export const headers = () =>
  rows('id', 'issuccess', 'version', 'issuccess1', 'version1')`
  from uf_factorybom where requestid = ${thisRequest} and (factoryid <> '' or basicamount <> 0)`

export const lines = () => rows('id', 'issuccess', 'sversion')`from uf_sformula where requestid = ${thisRequest}`

/** Of the lines that go to SAP. */
export const lineResults = () =>
  rows('issuccess')`from uf_sformula where requestid = ${thisRequest} and yesno = '8a8acea860905fb70160ac91de1b0efe'`
