import { value } from '@gateway/lookup'

/** Who sent the sample of a line of the application. */
export const supplierOfSample = (line: string) => value`select supplier from uf_phstest_sub where id = ${line}`
