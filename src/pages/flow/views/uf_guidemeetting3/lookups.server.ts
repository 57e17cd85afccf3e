import { rows } from '@gateway/lookup'

export const monthBudget = (area: string, subject: string, month: string) => rows('l.budgetamount as applyprice')`
  from uf_cashreimbursement l join uf_monthbudget b on b.requestid = l.requestid
  where l.secondmemu = ${subject} and b.budgetorg = ${area} and b.budgetmonth = ${month}`

/** What the finished requests of that month come to. */
export const appliedInMonth = (area: string, subject: string, month: string) => rows('round(sum(m.allfee), 2) as yishenqing')`
  from uf_guidemeetting3 m join requestbase r on r.id = m.requestid
  where r.isfinished = 1 and m.area = ${area} and m.feekemu = ${subject} and substr(m.applydate, 1, 7) = ${month}`
