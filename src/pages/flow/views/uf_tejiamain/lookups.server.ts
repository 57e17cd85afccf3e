import { value } from '@gateway/lookup'

/** The BOM number of a product, if it is of the special category. */
export const specialProduct = (product: string) =>
  value`select bomid from uf_bom_info where requestid = ${product} and xcpdl = '8a8ad0c37126b71401712e44a5ef672f'`
