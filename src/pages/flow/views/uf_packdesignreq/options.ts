/** The programme sort whose details stand in one table for each product type. */
export const productPackaging = '8a8ad09445abdf3b0145cbd00e605842'

/** The table of each product type. */
export const productLines = {
  '8a8ad09445f5b7720145f89c83793c89': 'uf_desreq_sub01',
  '8a8ad09445f5b7720145f89c83793c8a': 'uf_desreq_sub02',
  '8a8ad09445f5b7720145f89c83793c8b': 'uf_desreq_sub03',
  '8a8ad09445f5b7720145f89c83793c8c': 'uf_desreq_sub04',
  '8a8ad09445f5b7720145f89c83793c8d': 'uf_desreq_sub05',
  '8a8ad09445f5b7720145f89c83793c8e': 'uf_desreq_sub06',
  '8a8ad09445f5b7720145f89c83793c8f': 'uf_desreq_sub07',
  '8a8ad09445f5b7720145f89c83793c90': 'uf_desreq_sub08',
} as const

/** The tables of each second-level programme sort that has some. */
export const materials = {
  '8a8ad0de6941b3b3016977acfee6607a': ['uf_desreq_sub09', 'uf_desreq_sub12'],
  '8a8ad0de6941b3b3016977aea4646087': 'uf_desreq_sub10',
  '8a8ad0de6941b3b3016977ac42b66075': 'uf_desreq_sub14',
  '8a8ad0de6941b3b3016977ac42b66076': 'uf_desreq_sub14',
  '8a8ad0de6941b3b3016977acfee6607b': 'uf_desreq_sub15',
  '8a8ad0de6941b3b3016977adb26b607f': 'uf_desreq_sub16',
  '8a8ad0de6941b3b3016977adb26b6080': 'uf_desreq_sub16',
  '8a8ad0de6941b3b3016977adb26b6081': 'uf_desreq_sub17',
} as const

/** From the longest cycle to the shortest; with the last, the requester names a cycle of his own. */
export const demandTypes = [
  '8a8ad09445abdf3b0145cbd0c898588b',
  '8a8ad09445abdf3b0145cbd1173558a1',
  '8a8ad09445abdf3b0145cbd1173558a0',
] as const
/** From the smallest batch to the largest. */
export const batchQuantities = [
  '8a8ad09445abdf3b0145cbd3244b590f',
  '8a8ad09445abdf3b0145cbd3244b5910',
  '8a8ad09445abdf3b0145cbd3244b5911',
  '8a8ad09445abdf3b0145cbd3244b5912',
] as const

/** The states in which the design may be attached, and must be. */
export const states = { drafted: '8a8ad09445abdf3b0145cbd422525958', finished: '8a8ad09447aec4a601480b22d5936011' }
