import { rows } from '@gateway/lookup'

/** What an employee's BMI records of a period add up to. */
export const bmiSum = (staffNumber: string, first: string, last: string) => rows('round(sum(BMI), 6) as bmi')`
  from uf_ygbmi where yggh = ${staffNumber} and yggh <> '' and substr(drrq, 1, 10) between ${first} and ${last}`
