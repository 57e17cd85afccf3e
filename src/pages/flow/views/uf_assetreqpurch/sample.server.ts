import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const traveller = personId(41)
const year = Number(inDays(0).slice(0, 4))
const trips = [
  { reqdate: `${year}-01-01` },
  { reqdate: `${year - 1}-01-01` },
  { reqdate: `${year - 1}-11-20` },
  // These don't count.
  { reqdate: `${year - 2}-12-31` },
  { reqdate: `${year}-01-01`, isfinished: 0 },
  { reqdate: `${year}-01-01`, isdelete: 1 },
].map((trip, n) => ({ id: `asset-user-trip-${n}`, isfinished: 1, isdelete: 0, ...trip }))

export const sample: Sample = {
  main: {
    title: '申购笔记本电脑',
    assetname: '笔记本电脑',
    quantity: 1,
    amount: 6800,
    users: traveller,
    tripcounts: '',
    reason: '经常到项目现场，需要移动办公',
  },
  others: {
    uf_kquf_workout: trips.map(({ id, reqdate }) => ({ id: `${id}-record`, requestid: id, reqman: traveller, reqdate })),
    requestbase: trips.map(({ id, isfinished, isdelete }) => ({ id, requestname: '出差申请', isfinished, isdelete })),
  },
}
