import { rows, thisRequest } from '@gateway/lookup'

/** The amount and the number of this request's plans whose workflow has ended. */
export const finishedPlans = () => rows('round(coalesce(sum(faje), 0), 2) as sjbtje', 'count(*) as sjmds')`
  from uf_cljh where clzclc = ${thisRequest} and lcjsrq <> ''`
