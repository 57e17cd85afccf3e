import { value } from '@gateway/lookup'

export const customerDepartment = (customer: string) => value`select reqdept from uf_customerinfo where requestid = ${customer}`
