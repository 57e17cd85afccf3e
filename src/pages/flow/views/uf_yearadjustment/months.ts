import { field, keysOf } from '@/flow'

/** The month columns, alike in a request's rows and in the budget tables. */
export const months = {
  jan: field.money('1月'),
  feb: field.money('2月'),
  three: field.money('3月'),
  april: field.money('4月'),
  may: field.money('5月'),
  june: field.money('6月'),
  july: field.money('7月'),
  aug: field.money('8月'),
  sep: field.money('9月'),
  oct: field.money('10月'),
  nov: field.money('11月'),
  dece: field.money('12月'),
}
export const monthKeys = keysOf(months)
export const amountKeys = ['totaolamount', ...monthKeys] as const
