import { rows, thisRequest } from '@gateway/lookup'

/** What the products of a project's orders come to, of those that have reached the node at which orders count. */
export const orderTotal = (project: string) => rows('round(total(o.productamount), 4) as totalamount')`
  from uf_order o join requestbase r on r.id = o.requestid
  where r.isdelete = 0 and o.currentnode = '8a8ad0a03cec20d4013cec84b3c2001b' and o.project = ${project} and o.project <> ''`

/** The other requests for this reward on this project; those that name none repeat nothing. */
export const sameRewards = (project: string, rewardtype: string) => rows('w.id')`
  from uf_serivce_reward w join requestbase r on r.id = w.requestid
  where r.isdelete = 0 and w.project = ${project} and w.rewardtype = nullif(${rewardtype}, '') and w.requestid <> ${thisRequest}`
